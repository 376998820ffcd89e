/// Some characters make no sounds of their own in this level.
public class NoAnimSoundsSpecialRule : SpecialRules.SpecialRule
{
    /// The characters that are silent.
    public enum SoundType { All = 0, None = 1, Players = 2, Other = 3 }

    public static SoundType currentSoundNoPlay = SoundType.None;

    public override void OnApplyRule(SpecialRules.SpecialRuleParameters parameters)
    {
        if (parameters.floatValues is [var silent, ..]) currentSoundNoPlay = (SoundType)silent;
    }

    public override void OnDisableRule(SpecialRules.SpecialRuleParameters parameters) => currentSoundNoPlay = SoundType.None;

    public static bool CanPlaySound(CustomBehavior behaviour) => behaviour == null || currentSoundNoPlay switch
    {
        SoundType.All => false,
        SoundType.Players => !behaviour.GetIsPlayerOrControlled(),
        SoundType.Other => behaviour.GetIsPlayerOrControlled(),
        _ => true,
    };
}
