using Tavik.Visual;
using static QuorCurveToBoxCollider;

/// A point of a curve. Its lists hold the art for the stretch that begins here. If they are empty, the lists of an earlier point are used.
public class QuorCurvePoint
{
    public enum ControlTypeEnum { Absent = 0, BezierSymmetrical = 1, BezierIndependant = 2 }

    public enum FieldEnum { PositionWorld = 0, PositionLocal = 1, ControlFirstWorld = 2, ControlFirstLocal = 3, ControlSecondWorld = 4, ControlSecondLocal = 5 }

    /// A piece of art, and how likely it is to be picked. Without a template it stands for a gap.
    public class GameObjectAndRatio
    {
        public SceneObject gameObject;
        public float ratio;

        public GameObjectAndRatio() { }
        public GameObjectAndRatio(SceneObject gameObject, float ratio) => (this.gameObject, this.ratio) = (gameObject, ratio);
    }

    public bool hideNextObjects, skipNextColliders;         // leaves out the art, or the colliders, from here to the next point that has the same switch on
    public List<GameObjectAndRatio> horizontalLevelArtGameObjects = new(), verticalLevelArtGameObjects = new(), roofLevelArtGameObjects = new();
    public List<GameObjectAndRatio> cornerExteriorLevelArtGameObjects = new(), cornerInteriorLevelArtGameObjects = new();
    public List<GameObjectAndRatio> cornerExteriorRoofLevelArtGameObjects = new(), cornerInteriorRoofLevelArtGameObjects = new();
    public List<GameObjectAndRatio> edgeHorizontalLevelArtGameObjects = new(), edgeVerticalLevelArtGameObjects = new();
    public ArtSetting artSettingDecidedByUser, affectedArtSetting;
    public int pointRandomSeed;                             // seed for the pieces on the stretch that begins here; 0 until the point is added to a curve
    public QuorCurve curve;
    public Vector3 lastPosition;

    [Stored] ControlTypeEnum controlType;
    [Stored] Vector3 positionLocal, controlFirstLocal, controlSecondLocal;

    public QuorCurve Curve => curve;

    public ref List<GameObjectAndRatio> CatalogueOf(LevelArtPointType type)
    {
        switch (type)
        {
            case LevelArtPointType.horizontal: return ref horizontalLevelArtGameObjects;
            case LevelArtPointType.vertical: return ref verticalLevelArtGameObjects;
            case LevelArtPointType.roof: return ref roofLevelArtGameObjects;
            case LevelArtPointType.cornerExt: return ref cornerExteriorLevelArtGameObjects;
            case LevelArtPointType.cornerInt: return ref cornerInteriorLevelArtGameObjects;
            case LevelArtPointType.cornerExtRoof: return ref cornerExteriorRoofLevelArtGameObjects;
            case LevelArtPointType.cornerIntRoof: return ref cornerInteriorRoofLevelArtGameObjects;
            case LevelArtPointType.horizontalEdge: return ref edgeHorizontalLevelArtGameObjects;
            default: return ref edgeVerticalLevelArtGameObjects;
        }
    }

    public ControlTypeEnum ControlType
    {
        get => controlType;
        set
        {
            if (value == controlType) return;
            Change("point's control type change", QuorCurveChangedArgs.ChangeTypeEnum.PointControlType, () =>
            {
                controlType = value;
                if (value == ControlTypeEnum.BezierSymmetrical) controlSecondLocal = -controlFirstLocal;
            });
        }
    }

    public Vector3 PositionLocal
    {
        get => positionLocal;
        set => Change("point's position change", QuorCurveChangedArgs.ChangeTypeEnum.Point, () => positionLocal = Flattened(value));
    }

    /// The two Bézier handles, as offsets from the point.
    public Vector3 ControlFirstLocal { get => controlFirstLocal; set => SetHandle(ref controlFirstLocal, ref controlSecondLocal, value); }
    public Vector3 ControlSecondLocal { get => controlSecondLocal; set => SetHandle(ref controlSecondLocal, ref controlFirstLocal, value); }

    public Vector3 PositionWorld { get => curve.ToWorld(positionLocal); set => PositionLocal = curve.ToLocal(value); }
    public Vector3 ControlFirstWorld { get => curve.ToWorld(positionLocal + controlFirstLocal); set => ControlFirstLocal = curve.ToLocal(value) - positionLocal; }
    public Vector3 ControlSecondWorld { get => curve.ToWorld(positionLocal + controlSecondLocal); set => ControlSecondLocal = curve.ToLocal(value) - positionLocal; }

    /// The world position, divided by the scale of the curve's object.
    public Vector3 PositionWorldScaled => PositionWorld / curve.Transform.LocalScale;

    public Vector3 Get(FieldEnum field) => field switch
    {
        FieldEnum.PositionWorld => PositionWorld,
        FieldEnum.PositionLocal => PositionLocal,
        FieldEnum.ControlFirstWorld => ControlFirstWorld,
        FieldEnum.ControlFirstLocal => ControlFirstLocal,
        FieldEnum.ControlSecondWorld => ControlSecondWorld,
        _ => ControlSecondLocal,
    };

    void SetHandle(ref Vector3 handle, ref Vector3 other, Vector3 value)
    {
        const string Operation = "point's control change";
        if (curve != null) curve.FireBeforeChange(Operation);
        handle = Flattened(value);
        if (controlType == ControlTypeEnum.BezierSymmetrical) other = -handle;
        if (curve != null) curve.FireChange(new(QuorCurveChangedArgs.ChangeTypeEnum.PointControl, curve, this));
    }

    void Change(string operation, QuorCurveChangedArgs.ChangeTypeEnum type, Action change)
    {
        if (curve != null) curve.FireBeforeChange(operation);
        change();
        if (curve != null) curve.FireChange(new(type, curve, this));
    }

    Vector3 Flattened(Vector3 value) => curve != null ? curve.Apply2D(value) : value;
}
