// later: the ledge probe.
public class NearCliffCheck : Behaviour;
