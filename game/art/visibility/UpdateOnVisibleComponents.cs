namespace Tavik.Visual;

/// Switches parts of an object off while nobody sees it. Parts that were already off stay off when the object is seen again.
public partial class UpdateOnVisibleComponents : UpdateOnVisible
{
    public bool autoRegisterChildsComponents;   // finds all parts of its object and of the object's children
    public List<Behaviour> components = new();
    public List<ParticleSystem> particuleSystems = new();
    public List<Animator> animators = new();
    public List<Renderer> renderers = new();                // switched off only if `cullingRadius` is above 0; at 0, a renderer must stay on to tell whether the object is on screen
    public List<EngineObject> disableStateAtStart = new();  // stay off when the others are first switched on
    public List<SceneObject> gameObjects = new();
    public List<RigidBody> rigidbodies = new();
    public bool resetOnAwake = true;            // in spite of the name: scripts go on where they stopped, instead of starting again

    readonly HashSet<EngineObject> disableStates = new();
    bool isOff;

    public UpdateOnVisibleComponents() => mode = eMode.VisibilityActivator;

    public override void OnWake() => mode = eMode.VisibilityActivator;

    public override void StartVisible()
    {
        OnEnableVisible += OnEnableVisibleEvent;
        OnDisableVisible += OnDisableVisibleEvent;
        if (autoRegisterChildsComponents)
        {
            AutoregisterComponents();
            foreach (var animator in animators) animator.Object.GetOrAdd<PreserveAnimatorOnDisable>();
        }
        if (getAllRenderer) renderers.Clear();
        if (resetOnAwake)
            foreach (var each in components)
                if (each is ScriptMachine script) script.restartsOnEnable = false;
        if (visibleRendererCounter == 0) DisableComponents();
        disableStates.Clear();
        disableStates.UnionWith(disableStateAtStart);
    }

    public void OnEnableVisibleEvent()
    {
        OnDisableVisibleEvent();                // removes the callbacks first, or a second event would add them twice
        _OnBecameVisible += EnableComponent;
        _OnBecameInvisible += DisableComponents;
        if (visibleCustomCulling != null && visibleCustomCulling.IsSeen) ChangeComponentsState(true);
    }

    public void OnDisableVisibleEvent()
    {
        _OnBecameVisible -= EnableComponent;
        _OnBecameInvisible -= DisableComponents;
    }

    public void EnableComponent()
    {
        if (!PauseManager.IsTimePaused) ChangeComponentsState(true);
    }

    public void DisableComponents()
    {
        if (!PauseManager.IsTimePaused) ChangeComponentsState(false);
    }

    public void ChangeComponentsState(bool isActive)
    {
        if (!isActive && isOff) return;         // already off: it was on screen only during a pause. Switching off twice would forget which parts to switch back on
        isOff = !isActive;
        if (!isActive) disableStates.Clear();
        bool isHere = Object.Active;
        SwitchAll(components, isActive, isHere, static each => each.Enabled && each.Object.Active, static (each, on) => each.Enabled = on);
        SwitchAll(particuleSystems, isActive, isHere, static each => each.IsPlaying && each.emits, Play);
        SwitchAll(animators, isActive, isHere, static each => each.Enabled, SwitchAnimator);
        if (cullingRadius > 0) SwitchAll(renderers, isActive, isHere, static each => each.Enabled, static (each, on) => each.Enabled = on);
        SwitchAll(gameObjects, isActive, true, static each => each.Active, static (each, on) => each.Active = on);
        SwitchAll(rigidbodies, isActive, isHere, static each => each.Simulated, static (each, on) => each.Simulated = on);
    }

    void SwitchAll<T>(List<T> all, bool on, bool mayStop, Predicate<T> isOn, Action<T, bool> change) where T : EngineObject
    {
        foreach (var each in all)
        {
            if (each == null) continue;
            if (on)
            {
                if (!disableStates.Contains(each)) change(each, true);
            }
            else if (mayStop && isOn(each)) change(each, false);
            else disableStates.Add(each);
        }
    }

    static void Play(ParticleSystem effect, bool on)
    {
        if (on) effect.Play();
        else effect.Stop();
    }

    static void SwitchAnimator(Animator animator, bool on)
    {
        if (!on && animator.Get<PreserveAnimatorOnDisable>().Is(out var keeper)) keeper.OnAnimDisable();
        animator.Enabled = on;
    }
}
