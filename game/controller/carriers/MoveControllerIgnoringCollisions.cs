/// Carries off whoever gets into it, through walls and floors, and lets go where it ends.
public class MoveControllerIgnoringCollisions : Behaviour
{
    // The figures in force stand in content/things/glasshouse/PostTubes.cs.
    public Vector2 direction;                       // its length counts
    public float speed;                             // units a second
    public float keptSpeed = 0.5f;                  // the share of it with which he leaves, clear of whoever comes next
    public string pose = "Fall";                    // in which he flies

    readonly HashSet<Custom2DController> controllers = new();
    readonly Dictionary<Custom2DController, List<Collider>> colliders = new();      // that it has made triggers
    readonly List<Custom2DController> leaving = new();
    bool isUpdating;

    public int Carried => controllers.Count;
    public bool Carries(Custom2DController character) => controllers.Contains(character);

    public override void OnEnabled()
    {
        controllers.Clear();
        colliders.Clear();
        isUpdating = false;
    }

    /// Nobody stays behind in a wall without a body.
    public override void OnDisabled()
    {
        leaving.AddRange(controllers);
        LetGoOfLeaving();
        StopRoutines();
        isUpdating = false;
    }

    public Custom2DController GetController(Collider collider) => collider.GetAbove<Custom2DController>();

    // Whoever has a wide circle about him gets in with his body.
    public override void OnTriggerStay(Contact contact)
    {
        if (!Enabled || contact.Other.IsTrigger || !GetController(contact.Other).Is(out var character) || character.IsDead || Carries(character) || !Takes(character)) return;
        Take(character);
        if (!isUpdating) Run(Move());
    }

    protected virtual bool Takes(Custom2DController character) => true;

    protected virtual void Take(Custom2DController character)
    {
        controllers.Add(character);
        if (character.stateMachine != null) character.stateMachine.TransitionTo(StateNames.Puppet);         // ends what he was doing
        character.TakeInputs(this);
        if (!colliders.TryGetValue(character, out var solid)) colliders[character] = solid = new();
        foreach (var each in character.Object.GetAllBelow<Collider>(true))
            if (!each.IsTrigger) solid.Add(each);
        if (character.PlayerController.Is(out var hero)) hero.HollywoodMode = true;         // no wall crushes him
        foreach (var each in solid) each.IsTrigger = true;
        character.DisabledGravity = true;
        character.DisableGroundCheck();
        character.SetIsGrounded(false);
        character.ResetForceToRigidBody();
        character.AnimatorPlay(pose);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (GetController(contact.Other).Is(out var character) && Carries(character) && !IsInside(character)) LetGo(character);
    }

    // He has several colliders, and leaves with the last.
    bool IsInside(Custom2DController character)
    {
        var zone = Get<Collider>();
        foreach (var each in colliders[character])
            if (each != null && each.IsOnAndActive && zone.IsTouching(each)) return true;
        return false;
    }

    IEnumerator<Wait> Move()
    {
        isUpdating = true;
        while (controllers.Count > 0)
        {
            foreach (var character in controllers)
            {
                if (character == null || character.IsDead || !character.IsOnAndActive) leaving.Add(character);
                else Carry(character);
            }
            LetGoOfLeaving();
            yield return Wait.NextFrame;
        }
        isUpdating = false;
    }

    protected virtual void Carry(Custom2DController character)
    {
        character.Transform.Position += (direction * speed * Clock.Delta).At(0);
        character.RigidB2D.Velocity = Vector2.Zero;
    }

    void LetGoOfLeaving()
    {
        foreach (var character in leaving) LetGo(character);
        leaving.Clear();
    }

    /// With exactly the solid colliders that he had.
    protected virtual void LetGo(Custom2DController character)
    {
        controllers.Remove(character);
        if (!colliders.Remove(character, out var solid) || character == null) return;
        character.GiveInputsBack(this);
        character.DisabledGravity = false;
        character.EnableGroundCheck();
        if (character.PlayerController.Is(out var hero)) hero.HollywoodMode = false;
        foreach (var own in character.PhysicColComp)
            if (!solid.Contains(own)) own.IsTrigger = true;
        foreach (var each in solid)
            if (each != null) each.IsTrigger = false;
        if (character.IsDead) return;
        if (character.stateMachine != null && character.stateMachine.IsStateActive(StateNames.Puppet)) character.stateMachine.TransitionTo(StateNames.NormalMovement);     // also who is a child by now
        if (character.IsOnAndActive) character.RigidB2D.Velocity = direction * speed * keptSpeed;
    }
}
