/// What heroes must do during a cutscene event, and which heroes must do it. Belongs on the same object as that event.
public class Cinematic_PlayerAction : Component
{
    public enum PlayerActionType { Movement = 0, Animation = 1, Kill = 2, TransitionToState = 3 }

    public PlayerActionType actionType;

    public bool onlyTargetControlled;                           // enemies that a player steers
    public bool onlyTargetRealPlayers;                          // nobody but heroes
    public bool playerOneAffected = true, playerTwoAffected = true, playerThreeAffected = true, playerFourAffected = true;

    // These three choose who moves. They are only used for movements.
    public bool restrictPlayerType;
    public CustomControllerType playerType = CustomControllerType.Player | CustomControllerType.Controllable | CustomControllerType.Controlled;
    public PlayerPrefabType playerPrefabType;                   // 0: any

    public Transform target;
    public float speed = 1;                                     // share of the speed that a fully pushed stick gives
    public Vector2 offsetToApplyPerPlayer = new(-5, 0);         // units from one hero to the next, so that they stand in a row
    public bool teleport;                                       // puts the heroes at the target at once
    public float directionAtEnd = 1;

    public string animationStateNameToPlay = "";
    public float animationBlend;                                // seconds

    [RaskoToTavikLib.StateName] public string state = "";

    public bool AppliesTo(Custom2DController hero)
    {
        if (hero == null || onlyTargetControlled && !hero.isControlled || onlyTargetRealPlayers && hero.isControlled) return false;
        return hero.playerIdInputs switch
        {
            0 => playerOneAffected,
            1 => playerTwoAffected,
            2 => playerThreeAffected,
            3 => playerFourAffected,
            _ => false,
        };
    }

    public bool MayMove(Custom2DController hero) => AppliesTo(hero)
        && (!restrictPlayerType || playerType.Includes(hero) && (playerPrefabType == 0 || hero.IsPlayerPrefabType(playerPrefabType)));
}
