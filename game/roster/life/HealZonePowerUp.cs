// later: healing whoever stands in it.
public class HealZonePowerUp : Behaviour;
