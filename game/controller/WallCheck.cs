// later: the wall probe.
public class WallCheck : Behaviour;
