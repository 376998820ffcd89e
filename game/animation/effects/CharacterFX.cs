/// An effect that belongs to a character. It appears on the character, on the ground below, on a wall or on a bone, may follow the character,
/// and goes when it is over.
public partial class CharacterFX : Behaviour, PrefabPool.IPooled
{
    public enum StartPosition { OnTarget = 0, OnGround = 1, OnWall = 2, OnBone = 3 }

    /// The options act in this order.
    public class OptionList
    {
        public FXOptionGround ground = new();
        public FXOptionHorizontalFlipper horizontalFlipper = new();
        public FXOptionOnlyWhenGrounded onlyWhenGrounded = new();
        public FXOptionScaleWithSpeed scaleWithSpeed = new();
        public FXOptionReleaseAfterAnimationOrEmitter releaseAfterAnimationOrEmitter = new();

        CharacterFXOption[] allOptions;

        public CharacterFXOption[] all => allOptions ??= [ground, horizontalFlipper, onlyWhenGrounded, scaleWithSpeed, releaseAfterAnimationOrEmitter];
    }

    public StartPosition startPosition;
    public SerializableStringDictionary boneNames = new();        // bone for each kind of character
    public SerializableStringFloatDictionary scales = new();      // size for each kind of character
    public float maxDistance = float.PositiveInfinity;            // units added to `MinGroundSearchDepth` when the effect looks for the ground below
    public string animationToPlay = "";
    public bool releaseAtEndOfAnimationAndParticles = true;
    public bool follow;
    public bool applyControllerRotation = true, applyCtrlRotOnlyOnActivate;
    public bool applyBoneScale, applyBoneRotation;
    public Vector3 offset;
    public OptionList Options = new();

    Behaviour followComponent;
    float scaleValue = 1;                                         // 0 if there is no size for this kind of character
    ParticleSystem[] particleSystems;

    public Animator anim { get; private set; }
    public CustomBehavior controller { get; private set; }
    public bool isActive { get; private set; }

    public ParticleSystem[] ParticleSystems => particleSystems ??= Object.GetAllBelow<ParticleSystem>(true);
    public IEnumerable<CharacterFXOption> EnabledOptions => Options.all.Where(static option => option.enabled);

    public override void OnWake()
    {
        if (anim == null) anim = Get<Animator>();
        foreach (var option in Options.all) option.FX = this;
        Options.releaseAfterAnimationOrEmitter.enabled = releaseAtEndOfAnimationAndParticles;
        if (releaseAtEndOfAnimationAndParticles) Object.GetOrAdd<StopAndDestroyParticuleEmit>();
    }

    /// Runs when the template is built. It notes whether the effect has particles or an animator to wait for before it ends.
    public void PrepareForBuild()
    {
        var release = Options.releaseAfterAnimationOrEmitter;
        release.WaitForParticleSystems = Object.GetAllBelow<ParticleSystem>(true).Any(static particles => !particles.loops);
        release.WaitForAnimators = Object.GetBelow<Animator>(true) != null;
    }

    public virtual void Activate(CustomBehavior character)
    {
        if (isActive) return;
        (controller, isActive, scaleValue) = (character, true, 1);
        PlaceAtStart();
        if (!Object.ActiveInHierarchy) return;
        if (applyControllerRotation) TurnWithCharacter();
        foreach (var option in Options.all)
            if (option.enabled) option.OnActivation(character);
        Play();
        if (CharacterType is { } kind && scales.TryGetValue(kind, out scaleValue) && scaleValue > 0) Transform.LocalScale *= scaleValue;
    }

    /// The kind of character, or null if the character doesn't say.
    string CharacterType => controller != null && controller.FXEmitter.Is(out var emitter) ? emitter.characterType : null;

    /// How much larger the effect is for this kind of character.
    public float Size => scaleValue > 0 ? scaleValue : 1;

    void TurnWithCharacter() => Transform.LocalRotation = controller != null ? controller.GetRotation() : Quaternion.Identity;

    void Play()
    {
        if (anim != null)
        {
            anim.Enabled = true;
            anim.Play(animationToPlay);
        }
        foreach (var particles in ParticleSystems)
        {
            particles.emits = true;
            particles.Play(withChildren: false);
        }
    }

    public override void OnFrame() => ForEachOption(static option => option.Update());
    public override void OnPhysicsStep() => ForEachOption(static option => option.FixedUpdate());

    public override void OnLateFrame()
    {
        ForEachOption(static option => option.LateUpdate());
        if (isActive && applyControllerRotation && !applyCtrlRotOnlyOnActivate) TurnWithCharacter();
    }

    // Any option may end the effect, so this is checked before each.
    void ForEachOption(Action<CharacterFXOption> turn)
    {
        foreach (var option in Options.all)
            if (isActive && option.enabled) turn(option);
    }

    public void StopParticles()
    {
        foreach (var particles in ParticleSystems) particles.Stop(withChildren: false);
    }

    public virtual void Deactivate()
    {
        if (!isActive) return;
        if (followComponent != null) followComponent.Enabled = false;
        (controller, isActive) = (null, false);
        StopParticles();
        foreach (var option in Options.all)
            if (option.enabled) option.OnDeactivation();
        if (anim != null) anim.Enabled = false;
        Transform.LocalScale /= Size;
    }

    public void OnInstantiate() { }
    public void OnRelease() => Deactivate();
}
