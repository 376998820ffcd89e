// later: its hits.
public abstract class CustomLightFight : FightComponent;
