/*
 * Edits the points of a curve and reports the edits through its change events. Edits by index
 * leave the points alone and log a message if the index is out of range; otherwise `Change` runs
 * them between the before and after events. Flattening starts in the mode overload of `Apply2D`,
 * which reassigns the points so that their setters call the vector overload.
 */
using static QuorCurveChangedArgs;
using static QuorCurvePoint;

// Adding, moving and removing points.
public partial class QuorCurve
{
    public bool Closed
    {
        get => closed;
        set
        {
            if (value != closed) Change("closed is changed", () => closed = value);
        }
    }

    public Mode2DEnum Mode2D
    {
        get => mode2D;
        set
        {
            if (value != mode2D) Apply2D(value);
        }
    }

    /// Creates a point without adding it to the curve.
    public QuorCurvePoint CreatePointFromLocalPosition(Vector3 position, ControlTypeEnum controlType) =>
        CreatePointFromLocalPosition(position, controlType, Vector3.UnitX, -Vector3.UnitX);

    /// <summary>
    /// The order matters: `curve` is still null while the setters run, so they fire no events and
    /// flatten nothing, and the vectors are flattened here. `ControlType` follows the handles, so
    /// BezierSymmetrical overwrites `controlSecond`: handles (1, 0, 0) and (0, 1, 0) end as (1, 0,
    /// 0) and (-1, 0, 0).
    /// </summary>
    public QuorCurvePoint CreatePointFromLocalPosition(Vector3 position, ControlTypeEnum controlType, Vector3 controlFirst, Vector3 controlSecond) =>
        new() { PositionLocal = Apply2D(position), ControlFirstLocal = Apply2D(controlFirst), ControlSecondLocal = Apply2D(controlSecond), ControlType = controlType, curve = this };

    public QuorCurvePoint CreatePointFromWorldPosition(Vector3 position, ControlTypeEnum controlType) =>
        CreatePointFromLocalPosition(ToLocal(position), controlType);

    public QuorCurvePoint CreatePointFromWorldPosition(Vector3 position, ControlTypeEnum controlType, Vector3 controlFirst, Vector3 controlSecond) =>
        CreatePointFromLocalPosition(ToLocal(position), controlType, controlFirst, controlSecond);

    public void AddPoint(QuorCurvePoint point) => AddPoint(point, points.Length);

    public void AddPoint(QuorCurvePoint point, int index)
    {
        if (index < 0 || index > points.Length)
        {
            Log.Info("Unable to add a point. Invalid index: " + index);
            return;
        }
        // A point that already has a seed keeps it when it moves to another curve. The first point
        // of an empty curve gets 1.
        if (point.pointRandomSeed == 0) point.pointRandomSeed = points.Length + 1;
        Change("insert a point", () => points = [.. points[..index], point, .. points[index..]]);
    }

    public void Delete(QuorCurvePoint point) => Delete(IndexOf(point));

    public void Delete(int index)
    {
        if (!Has(index)) Log.Info("Unable to remove a point. Invalid index: " + index);
        else Change("delete a point", () => points = [.. points[..index], .. points[(index + 1)..]]);
    }

    public void Swap(int index1, int index2)
    {
        if (!Has(index1) || !Has(index2)) Log.Info($"Unable to remove a point. Invalid indexes: {index1}, {index2}");
        else Change("swap points", () => (points[index1], points[index2]) = (points[index2], points[index1]));
    }

    public void Clear() => Change("clear all points", () => points = []);

    /// <summary>
    /// The cast turns -1, which `IndexOf` returns for an unknown point, into 4294967295, so one
    /// comparison rejects both ends.
    /// </summary>
    bool Has(int index) => (uint)index < points.Length;

    void Change(string operation, Action change)
    {
        FireBeforeChange(operation);
        change();
        FireChange(new(ChangeTypeEnum.Points, this));
    }

    /// Takes over all points of another curve, and removes that curve.
    public void PutCurveAtEnd(QuorCurve other)
    {
        // `AddPoint` doesn't set `curve`; without this step the point's setters would keep
        // reporting to the removed curve.
        foreach (var point in other.points)
        {
            point.curve = this;
            AddPoint(point);
        }
        TavikGameObject.Destroy(other.Object);
        UpdateBoxes();
    }

    /// Flattens the whole curve onto a plane.
    public void Apply2D(Mode2DEnum mode)
    {
        // The mode is stored before the points are reassigned, because their setters read it. With
        // Off or no points no setter runs, so the change is fired directly.
        FireBeforeChange("2d mode changed");
        mode2D = mode;
        if (mode == Mode2DEnum.Off || points.Length == 0) FireChange(new(ChangeTypeEnum.Points, this));
        else Transaction(() => Array.ForEach(points, Apply2D));
    }

    /// <summary>
    /// Assigning the same values has an effect: each setter sends its value through the vector
    /// overload of the point's curve.
    /// </summary>
    public virtual void Apply2D(QuorCurvePoint point) =>
        (point.PositionLocal, point.ControlFirstLocal, point.ControlSecondLocal) = (point.PositionLocal, point.ControlFirstLocal, point.ControlSecondLocal);

    public virtual Vector3 Apply2D(Vector3 place) => mode2D switch
    {
        Mode2DEnum.XY => place with { Z = 0 },
        Mode2DEnum.XZ => place with { Y = 0 },
        Mode2DEnum.YZ => place with { X = 0 },
        _ => place,
    };
}
