public class TransformationTransitionBigPig_OUT : TransformationTransitionPig_OUT
{
    static readonly string[] sounds = ["PC_PowerUp_L1_Stop", "PC_PowerUp_L2_Stop", "PC_PowerUp_L3_Stop"];

    public override void BeginStopTransition(PlayerControllerCustom body)
    {
        base.BeginStopTransition(body);
        TransformationTransitionBigPig_IN.PlaySkillSound(sounds, body);
    }
}
