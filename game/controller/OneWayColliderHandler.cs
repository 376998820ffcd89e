// later: one-way platforms.
public class OneWayColliderHandler : Behaviour;
