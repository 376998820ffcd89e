// What one hears of a character: its voice, its moves, and its steps on whatever it walks on.
public partial class AnimationEventsHandler
{
    public const string eventFromAnimStr = "Event from animation ", dialogEventFromAnimStr = "Event from animation ", hushEventStr = "_Evt_Dialog_StopAll",
        FOOTSTEP_BASE = "FootStep", FOOTSTEP_RUN = "Run", FOOTSTEP_WALK = "Walk", FOOTSTEP_LAND_LGT = "Land_Lgt", FOOTSTEP_LAND_HVY = "Land_Hvy",
        FOOTSTEP_DEFAULT = "Default", FOOTSTEP_DEBUG = "Event from animation (Footstep) ", ANIM_DESIRED_SPEEDX = "DesiredSpeedX";

    [AudioEvent] static IEnumerable<string> StepsAnywhere => [.. new[] { FOOTSTEP_RUN, FOOTSTEP_WALK, FOOTSTEP_LAND_LGT, FOOTSTEP_LAND_HVY }.Select(static step => StepOn(step, FOOTSTEP_DEFAULT))];

    const float RunsFrom = 0.3f;                                  // of the full speed: slower ones walk

    /// The names of steps, made once: a kind of step, a kind of ground.
    [Lasting] static readonly Dictionary<(string step, string ground), string> steps = new();

    public void Sound(string name)
    {
        if (eventSound != null && NoAnimSoundsSpecialRule.CanPlaySound(customBehavior)) Fire(name, eventSound, eventFromAnimStr);
    }

    // A blow hits the ground only when nobody stood in its way.
    void Fire(string name, Transform from, string origin)
    {
        bool hitsGround = name == "Enemy_Hit_Ground";
        if (hitsGround && fightComp != null && fightComp.HitSomethingThisAttack) return;
        Audio.Fire(name, from.Object, origin);
        if (hitsGround) ShakeCamera(3);
    }

    /// With another sound when the clip is over.
    public void SoundAndExit(string name)
    {
        if (eventSound == null) return;
        Sound(name);
        if (customBehavior != null && customBehavior.customAnimator.Is(out var frames))
            frames.OnAnimChange += () => Sound(name + GlobalGameParam.singleton.onExitSoundSuffix);
    }

    /// Nobody says two things at once.
    public void DialogSound(string name)
    {
        if (dialogEventSound == null) return;
        Audio.Fire(hushEventStr, dialogEventSound.Object, dialogEventFromAnimStr);
        Fire(name, dialogEventSound, dialogEventFromAnimStr);
    }

    public void FootStep_Run() => FootStep(FOOTSTEP_RUN);
    public void FootStep_Walk() => FootStep(FOOTSTEP_WALK);
    public void FootStep_Land_Lgt() => FootStep(FOOTSTEP_LAND_LGT);
    public void FootStep_Land_Hvy() => FootStep(FOOTSTEP_LAND_HVY);

    public void FootStep(string type)
    {
        if (eventSound == null || string.IsNullOrEmpty(type) || !IsInStep(type)) return;
        var ground = controller != null ? controller.GroundCheckComp : null;
        string name = StepOn(type, ground != null ? ground.GetGroundType() : FOOTSTEP_DEFAULT);
        Audio.Fire(Audio.Exists(name) ? name : StepOn(type, FOOTSTEP_DEFAULT), eventSound.Object, FOOTSTEP_DEBUG);
    }

    // A clip that goes on for a moment after the character changed its pace stays silent.
    bool IsInStep(string type)
    {
        if (type is FOOTSTEP_LAND_LGT or FOOTSTEP_LAND_HVY) return true;
        float speed = customBehavior != null && customBehavior.Animator.Is(out var animator) ? animator.GetFloat(AnimToHashCode.desiredSpeedX) : 0;
        return speed >= RunsFrom == (type == FOOTSTEP_RUN);
    }

    static string StepOn(string type, string ground)
    {
        if (!steps.TryGetValue((type, ground), out string name)) steps[(type, ground)] = name = $"{FOOTSTEP_BASE}_{type}_{ground}";
        return name;
    }
}
