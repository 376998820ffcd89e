// later: blowing.
public class Wind : Behaviour;
