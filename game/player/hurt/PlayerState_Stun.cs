// later: standing still after a hard hit.
public class PlayerState_Stun : PlayerState;
