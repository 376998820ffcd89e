/// Carries characters off through walls and floors, and lets go of them when they leave its collider.
public class MoveControllerIgnoringCollisions : Behaviour
{
    // Overridden in content/things/glasshouse/PostTubes.cs.
    public Vector2 direction;                       // its length is a factor on the speed
    public float speed;                             // units a second
    public float keptSpeedShare = 0.5f;             // share of that speed which a character keeps as he leaves, to make room for the next one
    public string pose = "Fall";                    // the animation that he plays on the way

    readonly HashSet<Custom2DController> controllers = new();
    readonly Dictionary<Custom2DController, List<Collider>> colliders = new();      // solid colliders that it has turned into triggers
    readonly List<Custom2DController> leaving = new();
    bool isUpdating;

    public int CarriedCount => controllers.Count;
    public bool Carries(Custom2DController character) => controllers.Contains(character);

    public override void OnEnabled()
    {
        controllers.Clear();
        colliders.Clear();
        isUpdating = false;
    }

    /// Lets go of everybody, or they would be left in a wall, unable to touch anything.
    public override void OnDisabled()
    {
        leaving.AddRange(controllers);
        ReleaseLeavingCharacters();
        StopRoutines();
        isUpdating = false;
    }

    public Custom2DController GetController(Collider collider) => collider.GetAbove<Custom2DController>();

    // Only a character's solid colliders count here: some have a wide trigger around them.
    public override void OnTriggerStay(Contact contact)
    {
        if (!Enabled || contact.Other.IsTrigger || !GetController(contact.Other).Is(out var character) || character.IsDead || Carries(character) || !Accepts(character)) return;
        StartCarrying(character);
        if (!isUpdating) Run(Move());
    }

    protected virtual bool Accepts(Custom2DController character) => true;

    protected virtual void StartCarrying(Custom2DController character)
    {
        controllers.Add(character);
        if (character.stateMachine != null) character.stateMachine.TransitionTo(StateNames.Puppet);         // ends what he was doing
        character.BlockInputs(this);
        if (!colliders.TryGetValue(character, out var solid)) colliders[character] = solid = new();
        foreach (var each in character.Object.GetAllBelow<Collider>(true))
            if (!each.IsTrigger) solid.Add(each);
        if (character.PlayerController.Is(out var hero)) hero.HollywoodMode = true;         // keeps walls from crushing him
        foreach (var each in solid) each.IsTrigger = true;
        character.DisabledGravity = true;
        character.DisableGroundCheck();
        character.SetIsGrounded(false);
        character.ResetForceToRigidBody();
        character.AnimatorPlay(pose);
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (GetController(contact.Other).Is(out var character) && Carries(character) && !IsInside(character)) Release(character);
    }

    // A character has several colliders, and has left only when the last of them has.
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
            ReleaseLeavingCharacters();
            yield return Wait.NextFrame;
        }
        isUpdating = false;
    }

    protected virtual void Carry(Custom2DController character)
    {
        character.Transform.Position += (direction * speed * Clock.Delta).WithZ(0);
        character.RigidB2D.Velocity = Vector2.Zero;
    }

    void ReleaseLeavingCharacters()
    {
        foreach (var character in leaving) Release(character);
        leaving.Clear();
    }

    /// Gives the character back exactly the solid colliders that he had before.
    protected virtual void Release(Custom2DController character)
    {
        controllers.Remove(character);
        if (!colliders.Remove(character, out var solid) || character == null) return;
        character.UnblockInputs(this);
        character.DisabledGravity = false;
        character.EnableGroundCheck();
        if (character.PlayerController.Is(out var hero)) hero.HollywoodMode = false;
        foreach (var own in character.PhysicColComp)
            if (!solid.Contains(own)) own.IsTrigger = true;
        foreach (var each in solid)
            if (each != null) each.IsTrigger = false;
        if (character.IsDead) return;
        if (character.stateMachine != null && character.stateMachine.IsStateActive(StateNames.Puppet)) character.stateMachine.TransitionTo(StateNames.NormalMovement);
        if (character.IsOnAndActive) character.RigidB2D.Velocity = direction * speed * keptSpeedShare;
    }
}
