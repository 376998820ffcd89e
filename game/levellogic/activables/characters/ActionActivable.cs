/// Makes characters jump, attack, die, dash or turn, both when activated and when deactivated.
public class ActionActivable : ReferenceActivable, IChecked
{
    public enum ActionType { Jump = 0, Attack = 1, Death = 2, Dash = 3, Flip = 4 }
    public enum FlipType { FlipRight = 0, FlipLeft = 1, FlipToObject = 2 }

    public ActionType actionType;
    public int jumpTypeIndex, animJumpIndex;
    public float holdButtonTimeRatio;               // 0 to 1: how long the jump button seems to be held
    public bool isEnemy;                            // only a reminder for the level designer: nothing reads it
    public int attackSetIndex, attackIndex;         // only for enemies
    public bool isLoopAttack;                       // only for enemies
    public bool isHeavyAttack;                      // only for heroes
    public Vector2 dashSide;
    public FlipType flipType;
    public EngineObject flipTo;                     // a transform, an object, a character or a reference
    public bool mutualFlip;                         // the character in `flipTo` turns too, in the opposite direction

    public override Type[] CompatibleTypes => ObjectOrComponent<Custom2DController>();

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (actionType == ActionType.Flip && (flipType == FlipType.FlipToObject || mutualFlip) && flipTo == null) yield return new(nameof(flipTo), "is empty: say whom to face");
    }

    public override void OnEnabled()
    {
        ActsOnComponent<Custom2DController>(PerformAction);
        base.OnEnabled();
    }

    public void PerformAction(bool activated, Custom2DController controller)
    {
        switch (actionType)
        {
            case ActionType.Jump: controller.OrderJump(jumpTypeIndex, animJumpIndex, holdButtonTimeRatio); break;
            case ActionType.Attack: Attack(controller); break;
            case ActionType.Death: controller.Death(controller.Object); break;
            case ActionType.Dash: Dash(controller); break;
            case ActionType.Flip: Flip(controller); break;
        }
    }

    void Attack(Custom2DController character)
    {
        if (character.FightP.Is(out var hero)) hero.PerformAttack(skipAttackState: false, isHeavyAttack, noY: false);
        else character.OrderAttack(attackSetIndex, attackIndex, isLoopAttack);
    }

    void Dash(Custom2DController character)
    {
        if (character.PlayerController.Is(out var hero) && hero.CanDash()) hero.stateMachine.TransitionTo(StateNames.Dash, dashSide);
    }

    void Flip(Custom2DController character)
    {
        float side = GetFlipSide(character);
        character.OrderFacing(side);
        if (mutualFlip && GetComponentToFace<Custom2DController>(flipTo).Is(out var partner)) partner.OrderFacing(-side);
    }

    float GetFlipSide(Custom2DController controller) => flipType switch
    {
        FlipType.FlipLeft => -1,
        FlipType.FlipToObject when GetComponentToFace<Transform>(flipTo).Is(out var faced) => Sign(faced.Position.X - controller.GetPosition().X),
        _ => 1,
    };

    static T GetComponentToFace<T>(EngineObject obj) where T : Component => obj == null ? null : obj switch
    {
        Reference many => many.References.Select(GetComponentToFace<T>).FirstOrDefault(found => found != null),
        SceneObject thing => thing.Get<T>(),
        Transform place => place.Get<T>(),
        Custom2DController character => character.Get<T>(),
        _ => null,
    };
}
