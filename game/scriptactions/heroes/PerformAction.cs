namespace ScriptActions;

/// Makes a character jump, attack, die, dash or turn.
public class PerformAction : OneShotAction
{
    public enum ActionType { Jump = 0, Attack = 1, Death = 2, Dash = 3, Flip = 4 }
    public enum FlipType { FlipRight = 0, FlipLeft = 1, FlipToObject = 2 }

    public ScriptVariable<SceneObject> controllerTarget = new();
    public ActionType actionType;
    public int jumpTypeIndex, animJumpIndex;                    // number of the jump; number of its animation. If the first is 0, a hero jumps as usual, and the second isn't used
    public float holdButtonTimeRatio;                           // only for jumps: how long the button seems to be held, from 0 (a tap) to 1 (long enough for the highest jump)
    public ScriptVariable<int> attackSetIndex = new(), attackIndex = new();
    public bool isLoopAttack;                                   // repeats the attack; only for enemies
    public Vector2 dashSide;
    public FlipType flipType;
    public ScriptVariable<SceneObject> flipTo = new();
    public bool mutualFlip;                                     // the object that is faced turns to the character too

    protected override void Act()
    {
        if (ObjectOf(controllerTarget).Is(out var actor) && actor.Get<Custom2DController>().Is(out var character)) Perform(character);
    }

    void Perform(Custom2DController character)
    {
        switch (actionType)
        {
            case ActionType.Jump: character.OrderJump(jumpTypeIndex, animJumpIndex, holdButtonTimeRatio); break;
            case ActionType.Attack when character.FightP.Is(out var hero): hero.ForceAttack(attackIndex.value, attackSetIndex.value); break;
            case ActionType.Attack: character.OrderAttack(attackSetIndex.value, attackIndex.value, isLoopAttack); break;
            case ActionType.Death: character.Death(character.Object); break;
            case ActionType.Dash: character.stateMachine.TransitionTo(StateNames.Dash, dashSide); break;
            case ActionType.Flip: Flip(character); break;
        }
    }

    void Flip(Custom2DController character)
    {
        var faced = ObjectOf(flipTo);
        float side = flipType switch
        {
            FlipType.FlipLeft => -1,
            FlipType.FlipToObject when faced != null => Sign(faced.Transform.Position.X - character.GetPosition().X),
            _ => 1,
        };
        character.OrderFacing(side);
        if (mutualFlip && faced != null && faced.Get<Custom2DController>().Is(out var partner)) partner.OrderFacing(-side);
    }
}
