// The sounds of a character: its voice, its moves, and its steps on different kinds of ground.
public partial class AnimationEventsHandler
{
    public const string eventFromAnimStr = "Event from animation ", dialogEventFromAnimStr = "Event from animation ", hushEventStr = "_Evt_Dialog_StopAll",
        FOOTSTEP_BASE = "FootStep", FOOTSTEP_RUN = "Run", FOOTSTEP_WALK = "Walk", FOOTSTEP_LAND_LGT = "Land_Lgt", FOOTSTEP_LAND_HVY = "Land_Hvy",
        FOOTSTEP_DEFAULT = "Default", FOOTSTEP_DEBUG = "Event from animation (Footstep) ", ANIM_DESIRED_SPEEDX = "DesiredSpeedX";

    [AudioEvent] static IEnumerable<string> DefaultFootstepSounds => [.. new[] { FOOTSTEP_RUN, FOOTSTEP_WALK, FOOTSTEP_LAND_LGT, FOOTSTEP_LAND_HVY }.Select(static step => FootstepSoundOn(step, FOOTSTEP_DEFAULT))];

    const float RunThreshold = 0.3f;                              // share of full speed at which walking becomes running

    /// Sound names by kind of step and kind of ground, so that each is put together only once.
    [KeepOnReset] static readonly Dictionary<(string step, string ground), string> footstepSounds = new();

    public float repeatAfter;                                     // seconds until its clips can make the same sound again

    string lastSound = "";
    float lastSoundTime;

    public void Sound(string name)
    {
        bool repeatsTooSoon = name == lastSound && Clock.Now < lastSoundTime + repeatAfter;
        if (eventSound == null || !NoAnimSoundsSpecialRule.CanPlaySound(customBehavior) || repeatsTooSoon) return;
        if (repeatAfter > 0) (lastSound, lastSoundTime) = (name, Clock.Now);
        FireSound(name, eventSound, eventFromAnimStr);
    }

    // A blow makes its sound on the ground only if it hit nobody.
    void FireSound(string name, Transform from, string origin)
    {
        bool hitsGround = name == "Enemy_Hit_Ground";
        if (hitsGround && fightComp != null && fightComp.HitSomethingThisAttack) return;
        Audio.Fire(name, from.Object, origin);
        if (hitsGround) ShakeCamera(3);
    }

    /// Plays a sound now, and another one when the clip ends.
    public void SoundAndExit(string name)
    {
        if (eventSound == null) return;
        Sound(name);
        if (customBehavior != null && customBehavior.customAnimator.Is(out var frames))
            frames.OnAnimChange += () => Sound(name + GlobalGameParam.singleton.onExitSoundSuffix);
    }

    /// Stops the character's last line first, so that it never says two things at once.
    public void DialogSound(string name)
    {
        if (dialogEventSound == null) return;
        Audio.Fire(hushEventStr, dialogEventSound.Object, dialogEventFromAnimStr);
        FireSound(name, dialogEventSound, dialogEventFromAnimStr);
    }

    public void FootStep_Run() => FootStep(FOOTSTEP_RUN);
    public void FootStep_Walk() => FootStep(FOOTSTEP_WALK);
    public void FootStep_Land_Lgt() => FootStep(FOOTSTEP_LAND_LGT);
    public void FootStep_Land_Hvy() => FootStep(FOOTSTEP_LAND_HVY);

    public void FootStep(string type)
    {
        if (eventSound == null || string.IsNullOrEmpty(type) || !MatchesSpeed(type)) return;
        var ground = controller != null ? controller.GroundCheckComp : null;
        string name = FootstepSoundOn(type, ground != null ? ground.GetGroundType() : FOOTSTEP_DEFAULT);
        Audio.Fire(Audio.Exists(name) ? name : FootstepSoundOn(type, FOOTSTEP_DEFAULT), eventSound.Object, FOOTSTEP_DEBUG);
    }

    // A walking clip may still play for a moment when the character already runs, or the other way round. Its steps are silent then.
    bool MatchesSpeed(string type)
    {
        if (type is FOOTSTEP_LAND_LGT or FOOTSTEP_LAND_HVY) return true;
        float speed = customBehavior != null && customBehavior.Animator.Is(out var animator) ? animator.GetFloat(AnimToHashCode.desiredSpeedX) : 0;
        return speed >= RunThreshold == (type == FOOTSTEP_RUN);
    }

    static string FootstepSoundOn(string type, string ground)
    {
        if (!footstepSounds.TryGetValue((type, ground), out string name)) footstepSounds[(type, ground)] = name = $"{FOOTSTEP_BASE}_{type}_{ground}";
        return name;
    }
}
