// later: being picked up, carried and thrown.
public class Grabbable : Behaviour;
