/// A trap holds the hero for the seconds that the transition names.
public class PlayerState_Trapped : State;
