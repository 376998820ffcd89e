/// Lists what touches its collider, and reports when things come and go. Contacts reach it even while it is switched off.
public class CollidingEnumerator : Behaviour
{
    public LayerMask mask;
    public bool tagMask;                            // only objects with one of the tags below count
    [TagName] public string[] onlyTag = [];
    public bool needToBePlayerOrControlled = true;
    public bool onTrigger = true, onCollision;      // which contacts count
    public bool testRootObject = true;              // counts a character as one thing, whichever part of it touches
    public bool testRootAndCollisionLayer;          // the part that touches must be on the right layers too
    public bool shouldNotBeTrigger;
    public float forceUpdateEvery = -1;             // seconds; above 0, it also checks for contacts by itself this often

    public event Action<SceneObject> StartCollidingEvent, ExitCollidingEvent;
    public event Action<Contact> StartCollisionEvent;

    const int MaxPerCheck = 5;                      // things that it finds, at most, when it checks for contacts by itself

    readonly List<SceneObject> objectsColliding = new();
    readonly List<Collider> objectsCollidingCol = new();
    readonly Collider[] colsForce = new Collider[MaxPerCheck];
    Collider myCol;
    Routine checking;

    public Collider MyCol
    {
        get
        {
            if (myCol == null) myCol = Get<Collider>();
            return myCol;
        }
    }

    /// Objects that are gone or have changed their tag are removed without an event.
    public List<SceneObject> ObjectsColliding
    {
        get
        {
            for (int i = objectsColliding.Count - 1; i >= 0; i--)
                if (RemovePredicate(objectsColliding[i])) objectsColliding.RemoveAt(i);
            return objectsColliding;
        }
    }

    public List<Collider> ObjectsCollidingCol
    {
        get
        {
            for (int i = objectsCollidingCol.Count - 1; i >= 0; i--)
                if (objectsCollidingCol[i] is var col && (col == null || IsOff(col.Object) || !MyCol.IsTouching(col))) objectsCollidingCol.RemoveAt(i);
            return objectsCollidingCol;
        }
    }

    public int GetCollidingObjectCount() => ObjectsColliding.Count;
    public List<SceneObject> GetCollidersPositions() => ObjectsColliding;

    public override void OnEnabled()
    {
        if (forceUpdateEvery > 0 && !checking.IsRunning) checking = Run(KeepChecking());
    }

    public override void OnDisabled() => Clear();

    public void Clear()
    {
        objectsColliding.Clear();
        objectsCollidingCol.Clear();
    }

    IEnumerator<Wait> KeepChecking()
    {
        for (float time = 0; Enabled; time += Clock.Delta)
        {
            if (time >= forceUpdateEvery)
            {
                ForceCheckColliders();
                time = 0;
            }
            yield return Wait.NextFrame;
        }
    }

    public void ForceCheckColliders()
    {
        int count = MyCol.Overlap(mask, colsForce, triggers: false);
        for (int i = 0; i < count; i++) Enter(colsForce[i]);
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (onTrigger) Enter(contact.Other);
    }

    void Enter(Collider other)
    {
        if (!HasTag(other.Object) || shouldNotBeTrigger && other.IsTrigger) return;
        if (testRootObject && testRootAndCollisionLayer && !mask.Has(other.Layer)) return;
        var obj = ObjectOf(other);
        if (!ObjectsColliding.ContainsCustom(obj) && Matches(obj)) AddCollider(obj, other);
    }

    public override void OnTriggerExit(Contact contact)
    {
        var other = contact.Other;
        if (!onTrigger || !HasTag(other.Object) || shouldNotBeTrigger && other.IsTrigger) return;
        var obj = ObjectOf(other);
        if (!Matches(obj) && !objectsColliding.Contains(obj)) return;       // the object may have changed while it was inside
        Remove(obj, other);
        ExitCollidingEvent?.Invoke(other.Object);
    }

    public override void OnCollisionEnter(Contact contact)
    {
        if (!onCollision || !HasTag(contact.Other.Object)) return;
        var obj = ObjectOf(contact);
        if (ObjectsColliding.ContainsCustom(obj) || !Matches(obj)) return;
        StartCollisionEvent?.Invoke(contact);
        AddCollider(obj, contact.Other);
    }

    public override void OnCollisionExit(Contact contact)
    {
        if (!onCollision) return;
        Remove(ObjectOf(contact), contact.Other);
        ExitCollidingEvent?.Invoke(contact.OtherObject);
    }

    SceneObject ObjectOf(Collider other) => testRootObject ? other.Transform.Root.Object : other.Object;
    SceneObject ObjectOf(in Contact contact) => testRootObject ? contact.Other.Transform.Root.Object : contact.OtherObject;

    bool HasTag(SceneObject obj) => !tagMask || Array.IndexOf(onlyTag, obj.Tag) >= 0;
    bool Matches(SceneObject obj) => mask.Has(obj.Layer) && (!needToBePlayerOrControlled || IsPlayer(obj));

    public bool IsPlayer(SceneObject obj) => obj.Get<Custom2DController>().Is(out var character) && character.GetIsPlayerOrControlled();

    public void AddCollider(SceneObject obj, Collider col)
    {
        objectsColliding.AddUniqueList(obj);
        objectsCollidingCol.AddUniqueList(col);
        StartCollidingEvent?.Invoke(obj);
    }

    public void RemoveCollider(SceneObject obj, Collider col)
    {
        ExitCollidingEvent?.Invoke(obj);
        Remove(obj, col);
    }

    void Remove(SceneObject obj, Collider col)
    {
        objectsColliding.Remove(obj);
        objectsCollidingCol.Remove(col);
    }

    /// Whether an object no longer counts as touching, although no end of the contact was reported.
    public bool RemovePredicate(SceneObject obj) => IsOff(obj) || !HasTag(obj);

    static bool IsOff(SceneObject obj) => obj == null || !obj.ActiveInHierarchy;
}
