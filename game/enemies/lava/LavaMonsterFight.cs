// later: its hits.
public abstract class LavaMonsterFight : FightComponent;
