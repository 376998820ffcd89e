public class TransformationTransitionBigPig_IN : TransformationTransitionPig_IN
{
    static readonly string[] sounds = ["PC_PowerUp_L1_Start", "PC_PowerUp_L2_Start", "PC_PowerUp_L3_Start"];

    public override void StartTransition(PlayerControllerCustom body)
    {
        base.StartTransition(body);
        PlaySkillSound(sounds, body);
    }

    /// The sound gets fuller with each upgrade of the power. Without the power, no sound is played.
    internal static void PlaySkillSound(string[] sounds, PlayerControllerCustom body)
    {
        int level = SkillList.GetSkillUpgradeLevel(SkillType.powerUpBorrak);
        if ((uint)level < sounds.Length && body.AnimationEventHandler.Is(out var events) && events.eventSound != null) Audio.Fire(sounds[level], events.eventSound.Object);
    }
}
