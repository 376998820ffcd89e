/// A springboard that makes characters jump. They jump higher if the player presses jump just before or after they land, or if they land with a crush attack.
public class BouncingPlatform : Behaviour, IFxReferences
{
    /// The direction of a jump. Stored data uses the numbers, so don't change them.
    public enum BouncingType { AngleFromCenter = 0, TransformRotation = 1, Absolute = 2 }

    /// What the springboard knows about a character nearby.
    public class BounceInfo
    {
        /// <summary>
        /// Set by an early press or a crush landing. It selects HighJump in Launch and rules out
        /// the wait for a late press.
        /// </summary>
        public bool inputDone;
        public Quaternion neededRotation;
        public float angleWithOffset;                       // direction from the springboard to the character, in degrees from straight up
        /// <summary>
        /// The running WaitForPress. It stays null for characters who aren't heroes, for heroes who
        /// lack one of the two jumps, and for those whose entry is first made when they land.
        /// </summary>
        public Routine run;
    }

    public const string PlainJump = "BounceJump", HighJump = "MaxBounceJump";

    [Needed] public CollidingEnumerator checkForInputTrigger, bounceTrigger;    // the air above the springboard; its surface
    public int animJumpIndex;
    public float tolerance = 0.5f;                          // a press of jump counts for this many seconds after a hero enters `checkForInputTrigger`
    // Overridden in content/things/Boughs.cs.
    public BouncingType bouncingType, bouncingTypeOnInput;
    public float surfaceArc = 180;                          // degrees around its up direction from which characters can land on it
    public bool holdJumpInput = true;
    public float noJumpAfterBump = 0.25f, canMaxJumpAfterBump = 0.25f;      // seconds until characters can jump again; seconds after a jump in which pressing the button makes it higher
    public Activable[] toPlayOnBump = [];
    public ScriptMachine[] toEnableOnBump = [];
    [FxName] public string toSpawnOnBump;
    public TransformScaler toactivateOnBump;

    /// <summary>
    /// An entry stays after the landing, until the character leaves `checkForInputTrigger` or the
    /// springboard is disabled.
    /// </summary>
    readonly Dictionary<Custom2DController, BounceInfo> controllers = new();
    Animator animator;

    public List<string> FxReferences => [toSpawnOnBump];

    public override void OnEnabled()
    {
        checkForInputTrigger.StartCollidingEvent += InputTriggerCollisionStart;
        checkForInputTrigger.ExitCollidingEvent += InputTriggerCollisionExit;
        bounceTrigger.StartCollidingEvent += BounceTriggerCollisionStart;
    }

    public override void OnDisabled()
    {
        checkForInputTrigger.StartCollidingEvent -= InputTriggerCollisionStart;
        checkForInputTrigger.ExitCollidingEvent -= InputTriggerCollisionExit;
        bounceTrigger.StartCollidingEvent -= BounceTriggerCollisionStart;
        // Goes through a copy of the keys, because RemoveController takes entries out during the
        // loop.
        foreach (var character in controllers.Keys.ToArray()) RemoveController(character);
    }

    /// <summary>
    /// Returns the index of the first jump with exactly this name, or -1 if the table has none.
    /// PerformJump is given this index, so the order of `jumpValues` may change but the names may
    /// not.
    /// </summary>
    public static int GetJumpID(Custom2DController controller, string name)
    {
        for (int i = 0; i < controller.jumpValues.Length; i++)
            if (controller.jumpValues[i].name == name) return i;
        return -1;
    }

    public void InputTriggerCollisionStart(SceneObject obj)
    {
        // A character who already has an entry is skipped, so a second contact neither restarts
        // the wait nor replaces the angle. The side is judged from the object's position here, but
        // from the centre of `bounceTrigger` at the landing.
        if (!obj.GetAbove<Custom2DController>().Is(out var character) || controllers.ContainsKey(character) || !IsAbove(character, Transform.Position.Flat())) return;
        var info = AddBounceInfo(character);
        character.AvailableJumps = 0;                       // a press of jump is meant for the springboard now, not for a jump in the air
        AllowDrift(character, false);
        Show("Collision");
        if (character is PlayerControllerCustom && GetJumpID(character, PlainJump) >= 0 && GetJumpID(character, HighJump) >= 0) info.run = Run(WaitForPress(character, info));
    }

    /// <summary>
    /// With a tolerance of 0.5, a press 0.3 seconds after entering counts and one after 0.6 seconds
    /// doesn't. Only a press seen here switches the rotation to `bouncingTypeOnInput`; a crush
    /// landing or a late press keeps the rotation already stored.
    /// </summary>
    IEnumerator<Wait> WaitForPress(Custom2DController hero, BounceInfo info)
    {
        for (float start = Clock.Now; Clock.Now - start <= tolerance && hero != null;)
        {
            if (WantsJump(hero))
            {
                (info.neededRotation, info.inputDone) = (RotationFor(bouncingTypeOnInput, info), true);
                yield break;
            }
            yield return Wait.NextFrame;
        }
    }

    public void BounceTriggerCollisionStart(SceneObject obj)
    {
        if (!obj.GetAbove<Custom2DController>().Is(out var character) || !IsAbove(character, bounceTrigger.MyCol.GetCenter())) return;
        // A character can land without an entry, for example if it came into the air trigger from
        // outside the arc.
        if (!controllers.TryGetValue(character, out var info)) info = AddBounceInfo(character);
        bool isAttacking = character.stateMachine != null && character.stateMachine.IsStateActive(StateNames.Attack);
        // Uses |= so that a landing without a crush attack doesn't wipe out an earlier press.
        info.inputDone |= isAttacking && character.FightP is { currentAttackSet.type: PlayerAttackSetType.Crush };
        Launch(character, info);
        ShowLaunch(character);
        Stop(info.run);
        character.AvailableJumps = character.maxPossibleJumps;
        AllowDrift(character, true);
        character.ToPlayOnBounce();
        if (isAttacking) character.stateMachine.TransitionTo(StateNames.NormalMovement);
    }

    void Launch(Custom2DController character, BounceInfo info)
    {
        character.CanJumpCd = 0;
        bool flies = character.PerformJump(GetJumpID(character, info.inputDone ? HighJump : PlainJump), animJumpIndex, info.neededRotation, false);
        // If a plain jump fails, the wait stays at the 0 set above; after a high jump it is set
        // even if that jump failed.
        if (flies || info.inputDone) character.CanJumpCd = noJumpAfterBump;
        if (flies && !info.inputDone && character is PlayerControllerCustom) Run(WaitForLatePress(character, info));
    }

    /// <summary>
    /// This routine isn't kept in `info.run`, so RemoveController doesn't stop it when the hero
    /// flies out of the trigger, and the press still counts up there. With frames of 0.1 seconds
    /// and a limit of 0.25, it checks at 0, 0.1 and 0.2.
    /// </summary>
    IEnumerator<Wait> WaitForLatePress(Custom2DController hero, BounceInfo info)
    {
        for (float time = 0; time <= canMaxJumpAfterBump && hero != null; time += Clock.Delta)
        {
            if (WantsJump(hero))
            {
                hero.PerformJump(GetJumpID(hero, HighJump), animJumpIndex, info.neededRotation, true);
                yield break;
            }
            yield return Wait.NextFrame;
        }
    }

    void ShowLaunch(Custom2DController character)
    {
        FxSpawner.SpawnFx(toSpawnOnBump, character, null);
        if (toactivateOnBump != null) toactivateOnBump.StartTransformation(toactivateOnBump.tranistionOnHit);
        Activable.SetAll(toPlayOnBump, true);
        foreach (var script in toEnableOnBump)
            if (script != null) script.Restart();
        Show("Bounce");
    }

    public void InputTriggerCollisionExit(SceneObject obj)
    {
        if (obj.GetAbove<Custom2DController>().Is(out var character)) RemoveController(character);
    }

    public void RemoveController(Custom2DController character)
    {
        // Characters without an entry end here, so an exit may be reported more than once or for
        // somebody who was never let in.
        if (!controllers.Remove(character, out var info)) return;
        Stop(info.run);
        AllowDrift(character, true);
    }

    BounceInfo AddBounceInfo(Custom2DController character)
    {
        // The angle is taken once, when the entry is made, and doesn't follow the character
        // afterwards. Straight above is 90 - 90 = 0, and up to the left is 135 - 90 = 45.
        var info = controllers[character] = new() { angleWithOffset = DirectionOf(character, Transform.Position.Flat()).AngleFromVector2(normalize360: true) - 90 };
        info.neededRotation = RotationFor(bouncingType, info);
        return info;
    }

    Quaternion RotationFor(BouncingType type, BounceInfo info) => type switch
    {
        BouncingType.AngleFromCenter => Angles.PlaneRotation(info.angleWithOffset),
        BouncingType.TransformRotation => Transform.Rotation,
        _ => Quaternion.Identity,
    };

    static Vector2 DirectionOf(Custom2DController character, Vector2 from) => Unit(character.GetCenterPosition().Flat() - from);

    /// <summary>
    /// Half the arc lies on either side of the up direction. With an arc of 180 and up at 90
    /// degrees, a character at 170 is 80 away and passes, while one at 190 is 100 away and fails.
    /// Taking the shortest turn keeps this right where angles wrap around.
    /// </summary>
    bool IsAbove(Custom2DController character, Vector2 point) =>
        MathF.Abs(Angles.ShortestTurn(Angles.OfDirection(Transform.Up.Flat()), Angles.OfDirection(DirectionOf(character, point)))) <= surfaceArc / 2;

    /// <summary>
    /// With `holdJumpInput` on, a button held since before the hero arrived counts at the first
    /// check.
    /// </summary>
    bool WantsJump(Custom2DController hero) =>
        hero.inputHandler.GetInputValue(InputType.jump, DisabledType.none) || holdJumpInput && hero.inputHandler.GetInputValue(InputType.jumpHold, DisabledType.none);

    /// <summary>
    /// The null check matters when an entry outlives its character.
    /// </summary>
    static void AllowDrift(Custom2DController character, bool drifts)
    {
        if (character != null && character is PlayerControllerCustom hero) hero.EnableAirXInertia(drifts);
    }

    /// <summary>
    /// The Animator is looked up at the first use and then kept in the field. Without one, nothing
    /// is shown.
    /// </summary>
    void Show(string trigger)
    {
        if (animator != null || GetBelow<Animator>().Is(out animator)) animator.SetTrigger(trigger);
    }
}
