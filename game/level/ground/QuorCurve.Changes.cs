using static QuorCurveChangedArgs;

// Tells editing tools what changes. Changes within a transaction are reported together when it ends.
public partial class QuorCurve
{
    [Stored] bool traceChanges;

    public event EventHandler<QuorCurveChangedArgs> Changed;
    public event EventHandler<BeforeChange> BeforeChange;

    List<QuorCurveChangedArgs> changeList;
    int openTransactions;                       // transactions can be nested
    int lastTransformVersion;                   // `Version` of the transform at the last check
    [NotStored] public Vector3 lastPos;         // position after the last move

    public bool SupressEvents { get; set; }
    public bool TraceChanges { get => traceChanges; set => traceChanges = value; }

    bool isInTransaction => openTransactions > 0;

    public void Transaction(Action action)
    {
        TransactionStart();
        try { action(); }
        finally { TransactionCommit(); }
    }

    public void TransactionStart()
    {
        FireBeforeChange("Changes in transaction");
        if (openTransactions++ == 0) changeList = new();
    }

    public void TransactionCommit()
    {
        if (openTransactions == 0 || --openTransactions > 0) return;
        var changes = changeList;
        changeList = null;
        if (changes.Count > 0) FireChange(new(ChangeTypeEnum.Multiple, this) { multipleChanges = changes.ToArray() });
    }

    internal void FireBeforeChange(string operation)
    {
        if (traceChanges && !SupressEvents && !isInTransaction) BeforeChange?.Invoke(this, new(operation));
    }

    internal void FireChange(QuorCurveChangedArgs change)
    {
        if (!traceChanges || SupressEvents || Changed is null) return;
        if (!isInTransaction) Changed(this, change);
        else if (!changeList.Contains(change)) changeList.Add(change);
    }

    public override void OnFrame()
    {
        if (!traceChanges) return;
        var place = Transform.Matrix;           // reading the matrix brings `Version` up to date
        if (Transform.Version == lastTransformVersion) return;
        FireChange(new(ChangeTypeEnum.CurveTransform, this));
        (lastTransformVersion, lastPos) = (Transform.Version, place.Translation);
    }
}
