namespace Tavik.Visual;

/// Works only while a camera sees it: out of view it costs nothing, and goes on later where it stopped.
public class UpdateOnVisible : Behaviour, IStoreHooks
{
    /// When `UpdateVisible` runs. With `VisibilityActivator`, it doesn't run: the object only calls the actions below, such as `_OnBecameVisible`.
    public enum eMode { Update = 0, VisibilityActivator = 1, LateUpdate = 2, FixedUpdate = 3 }

    public eMode mode;
    public bool always;                         // works off screen too
    public bool getAllRenderer = true;          // if on, the object counts as seen when a renderer on it or on a child is on screen; if off, when the sphere of `cullingRadius` is on screen
    public float cullingRadius = 10;            // units; at 0, the object's own renderer decides instead of a sphere
    public Vector3 cullingPosition;             // middle of the sphere, in the object's own space
    public Action OnEnableVisible, OnDisableVisible, _OnBecameVisible, _OnBecameInvisible;
    public UpdateOnVisibleUpdater updater;      // calls `UpdateVisible`; without it, a routine does
    public bool isFinalized;                    // the builder has already added the components that watch whether it is on screen
    public bool isCullingGrid;                  // the level's grid tells whether it is on screen

    int _visibleRendererCounter;
    bool iStarted;
    Routine updateRun;

    public VisibleCustomCulling visibleCustomCulling { get; private set; }

    bool UpdatesWhenSeen => mode is eMode.Update or eMode.LateUpdate or eMode.FixedUpdate;
    bool IsUpdating => updater != null ? updater.Enabled : updateRun.IsRunning;

    /// How many watchers see this object on screen: its renderers, a sphere or the level's grid.
    public virtual int visibleRendererCounter
    {
        get => _visibleRendererCounter;
        set
        {
            if (always) return;
            bool wasSeen = _visibleRendererCounter > 0;
            _visibleRendererCounter = Math.Max(0, value);
            if (!wasSeen && value > 0) Appear();
            else if (wasSeen && value < 1) Vanish();
        }
    }

    /// Called once, before the first `UpdateVisible`.
    public virtual void StartVisible() { }

    public virtual void UpdateVisible() { }

    public override void OnEnabled()
    {
        if (always || _visibleRendererCounter > 0 && UpdatesWhenSeen) StartUpdating();
        OnEnableVisible?.Invoke();
    }

    public override void OnStart() => StartOnce();
    public override void OnDisabled() => OnDisableVisible?.Invoke();
    public override void OnDestroyed() => UpdateCulling();

    void StartOnce()
    {
        if (iStarted) return;
        iStarted = true;
        if (ScenesLoader.LoadingInProgress && !isFinalized && !isCullingGrid) AddDependencies(false);
        bool wasAlways = always;
        StartVisible();
        if (wasAlways) StartUpdating();
        else OnEnableVisible?.Invoke();
    }

    void Appear()
    {
        if (UpdatesWhenSeen && Object.ActiveInHierarchy) StartUpdating();
        _OnBecameVisible?.Invoke();
    }

    void Vanish()
    {
        if (UpdatesWhenSeen && updater != null) updater.Enabled = false;
        else if (UpdatesWhenSeen) StopRoutines();
        _OnBecameInvisible?.Invoke();
    }

    void StartUpdating()
    {
        StartOnce();
        if (IsUpdating) return;
        if (updater == null) updateRun = Run(UpdateCoroutine());
        else
        {
            updater.Enabled = true;
            updater.UpdateLinkedComponent();
        }
    }

    public IEnumerator<Wait> UpdateCoroutine()
    {
        while (true)
        {
            if (Enabled) UpdateVisible();
            yield return mode switch { eMode.LateUpdate => Wait.EndOfFrame, eMode.FixedUpdate => Wait.NextStep, _ => Wait.NextFrame };
        }
    }

    /// Adds the components that tell whether this object is on screen.
    /// Objects that appear during play don't add these components themselves. Without them, such objects would never be updated.
    public virtual void BeforeStoring()
    {
        if (!isFinalized && !isCullingGrid) AddDependencies(true);
        InitUpdater();
    }

    public virtual void AfterLoading() { }

    /// Adds the components that tell it when it is on screen.
    public void AddDependencies(bool isBuild)
    {
        if (isBuild) isFinalized = true;
        SetCulling(isBuild);
        if (getAllRenderer) WatchRenderers(Object, isBuild);
    }

    // Skips children that are switched off. `ActiveInHierarchy` can't tell which ones are: while this object is off, it is false for all of them.
    void WatchRenderers(SceneObject at, bool isBuild)
    {
        if (at.Get<Renderer>() != null) AddChildComponent(at, this, isBuild);
        foreach (var child in at.Transform)
            if (child.Object.Active) WatchRenderers(child.Object, isBuild);
    }

    public void SetCulling(bool isBuild)
    {
        if (getAllRenderer) return;
        if (cullingRadius > 0)
        {
            visibleCustomCulling = Object.Add<VisibleCustomCulling>();
            visibleCustomCulling.Initialize(cullingRadius, cullingPosition, this);
        }
        else if (Get<Renderer>() != null) AddChildComponent(Object, this, isBuild);
    }

    public static void AddChildComponent(SceneObject go, UpdateOnVisible UpdateOnVisibleManager, bool isBuild) => go.Add<UpdateOnVisibleChild>().upvis = UpdateOnVisibleManager;

    /// Despite the name, removes the spheres that detect whether this object is on screen.
    public void UpdateCulling()
    {
        foreach (var sphere in Object.GetAll<VisibleCustomCulling>())
            if (sphere.upvis == this) TavikGameObject.Destroy(sphere);
    }

    public void InitUpdater()
    {
        if (!App.IsPlaying) DestroyAllUpdaters();
        CreateUpdater();
    }

    /// Removes the updaters of this component, and those whose component is gone. Updaters of other components stay.
    public void DestroyAllUpdaters()
    {
        updater = null;
        foreach (var each in Object.GetAll<UpdateOnVisibleUpdater>())
            if (each.link == this || each.link == null) DestroyNow(each);
    }

    public void CreateUpdater()
    {
        if (!UpdatesWhenSeen) return;
        updater = mode switch
        {
            eMode.Update => Object.Add<UpdateOnVisibleUpdate>(),
            eMode.LateUpdate => Object.Add<UpdateOnVisibleLateUpdate>(),
            _ => Object.Add<UpdateOnVisibleFixedUpdate>(),
        };
        (updater.link, updater.Enabled) = (this, false);
    }
}
