/// A trap holds the hero. The transition says for how many seconds.
public class PlayerState_Trapped : State;
