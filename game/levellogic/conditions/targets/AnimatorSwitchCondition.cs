/// Base of conditions that check the animators of their targets.
public abstract class AnimatorSwitchCondition : ReferenceSwitchCondition
{
    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Animator), typeof(Custom2DController), typeof(Reference)];

    public override void OnEnabled()
    {
        SetTest<SceneObject>(target => AnimatorCheck(target.GetBelow<Animator>()));
        SetTest<Animator>(AnimatorCheck);
        SetTest<Custom2DController>(character => AnimatorCheck(character.Animator));
        base.OnEnabled();
    }

    /// <summary>
    /// An override has to cope with null, which arrives when a scene object has no animator on it
    /// or below it. It runs from the poll of each frame.
    /// </summary>
    public abstract bool AnimatorCheck(Animator animator);
}
