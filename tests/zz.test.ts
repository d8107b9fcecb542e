/*
 * Places each creature with an id from 5 up as an ally, in both languages, and compares the page
 * from pagesOf with that from freshPagesOf. Counts and samples go to the console.
 */
import {it} from 'vitest';
import {character} from './rules/character';
import {pagesOf,freshPagesOf} from './rules/recalculation/pages';
import {MonstresB} from '../src/store/creatures';
import {AlliesPers} from '../src/store/persisted';
import {placeAlly} from '../src/rules/creatures/ally-slots';
import {recalculate} from '../src/rules/recalculation/recalculate';
it('x',()=>{ let ready=0,not:number[]=[],bad:string[]=[];
for (const langue of ['english','francais'] as const){
const p=character('human wizard 5',{with:{langue}});
// A result without allie2_ counts as ready; otherwise the creature's id is collected in not.
for(const m of MonstresB.records){ if(m.id<5)continue; placeAlly(p,AlliesPers.records[0],2,m.id); const d=recalculate(p,{onlyPages:true}); if(d.allie2_) not.push(m.id); else ready++;
const a=pagesOf(p).allie2_,b=freshPagesOf(p).allie2_; const i=a.findIndex((x,i)=>x!==b[i]); if(i>=0) bad.push(m.id+' '+a[i]+' | '+b[i]);}}
console.log(ready,not.length,not.slice(0,60).join(),bad.length,bad.slice(0,8))},200000);
