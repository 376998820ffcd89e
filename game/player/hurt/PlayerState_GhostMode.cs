/// The hero is a ghost. He flies from side to side around the nearest living hero, until he has been hit often enough.
public class PlayerState_GhostMode : PlayerState
{
    public int maxLifePoint = 3;                                // hits
    public Vector2 offsetColliderPlayer = new(5, 5);            // units from the living hero to where the ghost turns back: to the side, and up; varied at random
    public float speed = 3;
    public SceneObject ghostObject;

    const float ArrivalDistance = 0.5f, FarDistance = 30, AimHeight = 3; // units: distance of arrival; distance beyond which a greater force pulls the ghost; height above a hero's feet to aim at
    const float NearPull = 30, FarPull = 10, LungeFactor = 15;

    static readonly Color[] tints = [Color.White, Color.Blue, Color.Red, new(1, 0.92f, 0.016f, 1)];     // one for each player
    static readonly List<Custom2DController> characters = new();

    int currentLifePoint, lastXSign = 1;
    float previousDrag;
    Vector2 randomDisplacement;

    public override void Enter()
    {
        (currentLifePoint, randomDisplacement) = (maxLifePoint, Vector2.One);
        controller.IsDead = true;
        if (controller.HealthManager != null) controller.HealthManager.CurrentLife = 0;
        PlayerUI.UpdateLifeBar(0, controller.GetIdPlayerUI_ID(), controller);
        controller.EnableInputs = false;                        // until the hero is revived
        controller.DesactivateDamageReceiver(true);
        controller.EnableAllPhysCol(false);
        (previousDrag, controller.RigidB2D.Drag) = (controller.RigidB2D.Drag, 1);
        ShowGhost();
        base.Enter();
    }

    void ShowGhost()
    {
        if (controller.Animator != null) controller.Animator.SetBool("Ghost", true);
        if (controller.ghostGameObject != null) controller.ghostGameObject.Active = true;
        if (controller.graphics != null) controller.graphics.Active = false;
        controller.ActivateCape(false);
        if (ghostObject != null && ghostObject.Get<SpriteRenderer>().Is(out var sheet) && (uint)controller.playerIdInputs < tints.Length) sheet.color = tints[controller.playerIdInputs];
    }

    public override void UpdateState()
    {
        if (controller.PlayerInput is { } player && player.Pressed(ActionId.Jump) && FindTarget(out var target))
            controller.RigidB2D.AddImpulse(Unit(target + new Vector2(0, AimHeight) - controller.GetRigidPosition()) * speed * Clock.Step * LungeFactor);
        base.UpdateState();
    }

    public override void FixedUpdateState()
    {
        if (FindTarget(out var target))
        {
            var way = target + offsetColliderPlayer * randomDisplacement * new Vector2(lastXSign, 1) - controller.GetRigidPosition();
            if (way.Length() < ArrivalDistance) (lastXSign, randomDisplacement) = (-lastXSign, new(Dice.Shared.Float(0.75f, 3), Dice.Shared.Float(0.75f, 2)));
            controller.AddForceToRigidBody((way.Length() < FarDistance ? Unit(way) * NearPull : way * FarPull) * speed * Clock.Step, false);
        }
        base.FixedUpdateState();
    }

    bool FindTarget(out Vector2 target)
    {
        float least = float.MaxValue;
        target = default;
        Scenes.FindAll(characters);
        foreach (var each in characters)
        {
            if (!each.GetIsPlayerOrControlled() || each.IsDead || each.Invisible) continue;
            float distance = Vector2.DistanceSquared(each.GetRigidPosition(), controller.GetRigidPosition());
            if (distance < least) (target, least) = (each.GetRigidPosition(), distance);
        }
        characters.Clear();
        return least < float.MaxValue;
    }

    /// Sets `value` to the number of hits that are left.
    public override void ReceiveMessage(Enum enumValue, ref object value)
    {
        if (enumValue is not PlayerStateMachineMessage.GhostHit) return;
        value = --currentLifePoint;
        if (currentLifePoint < 1) GoTo(StateNames.NormalMovement);
    }

    public override void Exit()
    {
        controller.RigidB2D.Drag = previousDrag;
        controller.ActivateCape(true);
        controller.RigidB2D.Velocity = Vector2.Zero;
        base.Exit();
    }
}
