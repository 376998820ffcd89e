namespace Tavik.Visual;

/// Works only while a camera sees it: out of view it costs nothing, and goes on later where it stopped.
public class UpdateOnVisible : Behaviour, IStoreHooks
{
    /// When `UpdateVisible` runs. A `VisibilityActivator` only raises its callbacks.
    public enum eMode { Update = 0, VisibilityActivator = 1, LateUpdate = 2, FixedUpdate = 3 }

    public eMode mode;
    public bool always;                         // seen or not
    public bool getAllRenderer = true;          // it is seen when a renderer on or below it is; otherwise by the sphere
    public float cullingRadius = 10;            // 0: no sphere, but the object's own renderer
    public Vector3 cullingPosition;             // the sphere's middle, local
    public Action OnEnableVisible, OnDisableVisible, _OnBecameVisible, _OnBecameInvisible;
    public UpdateOnVisibleUpdater updater;      // makes the calls in place of a routine
    public bool isFinalized;                    // the builder has given it its watchers
    public bool isCullingGrid;                  // the level's grid watches it

    int _visibleRendererCounter;
    bool iStarted;
    Routine updating;

    public VisibleCustomCulling visibleCustomCulling { get; private set; }

    bool UpdatesWhenSeen => mode is eMode.Update or eMode.LateUpdate or eMode.FixedUpdate;
    bool IsUpdating => updater != null ? updater.Enabled : updating.IsRunning;

    /// How many of its watchers see it.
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

    /// Once, before the first `UpdateVisible`.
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
        if (updater == null) updating = Run(UpdateCoroutine());
        else
        {
            updater.Enabled = true;
            updater.UpdateLink();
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

    /// Without this, what appears during play would have no watcher and never work.
    public virtual void BeforeStoring()
    {
        if (!isFinalized && !isCullingGrid) AddDependencies(true);
        InitUpdater();
    }

    public virtual void AfterLoading() { }

    /// Gives it the watchers that tell when it is seen.
    public void AddDependencies(bool isBuild)
    {
        if (isBuild) isFinalized = true;
        SetCulling(isBuild);
        if (getAllRenderer) WatchRenderers(Object, isBuild);
    }

    // By their own switches: nothing is active in a template.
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

    /// Takes its spheres away.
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

    /// Those of others on the same object stay.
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
