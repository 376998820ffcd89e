// later: hitting and being hit.
public class FightCollider : Behaviour;
