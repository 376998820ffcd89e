// later: the ground probe.
public class GroundCheck : Behaviour;
