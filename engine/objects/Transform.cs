namespace Brondelix.Engine;

/// Where an object is, how it is turned and scaled, and its place among parents and children.
/// Angles are in degrees, positive from +x toward +y. A character faces the other way by a negative x scale on its root.
public sealed partial class Transform : Component
{
    [Stored] Vector3 place, scale = Vector3.One;
    [Stored] Quaternion turn = Quaternion.Identity;

    bool isStale = true;        // whether the world placement must be worked out again; if set, it is also set on everything below
    Matrix4x4 matrix;
    Quaternion worldTurn;
    Vector3 worldSigns;

    /// Rises whenever the world placement is worked out again. While this number stays the same,
    /// code that depends on the placement can skip its work.
    public int Version { get; private set; }

    /// `Version`, after working out any pending change.
    internal int CurrentVersion { get { RecomputeIfStale(); return Version; } }

    public Vector3 LocalPosition { get => place; set => Write(value, turn, scale); }
    public Quaternion LocalRotation { get => turn; set => Write(place, value, scale); }
    public Vector3 LocalScale { get => scale; set => Write(place, turn, value); }
    public Vector3 LocalAngles { get => Angles.Of(turn); set => LocalRotation = Angles.ToRotation(value); }

    /// The turn in the plane of play.
    public float LocalAngle { get => LocalAngles.Z; set => LocalRotation = Angles.PlaneRotation(value); }

    public Vector3 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = parent == null ? value : parent.PointToLocal(value);
    }

    public Quaternion Rotation
    {
        get { RecomputeIfStale(); return worldTurn; }
        set => LocalRotation = RotationToLocal(value);
    }

    public Vector3 WorldAngles { get => Angles.Of(Rotation); set => Rotation = Angles.ToRotation(value); }

    public float Angle { get => WorldAngles.Z; set => Rotation = Angles.PlaneRotation(value); }

    /// The scale of this object and all its parents together; negative where they mirror it.
    public Vector3 WorldScale
    {
        get
        {
            RecomputeIfStale();
            return worldSigns * new Vector3(Row(matrix.M11, matrix.M12, matrix.M13), Row(matrix.M21, matrix.M22, matrix.M23), Row(matrix.M31, matrix.M32, matrix.M33));
            static float Row(float x, float y, float z) => MathF.Sqrt(x * x + y * y + z * z);
        }
    }

    /// Converts from the object's own space to the world's. Points are row vectors.
    public ref readonly Matrix4x4 Matrix { get { RecomputeIfStale(); return ref matrix; } }

    /// Converts from the object's own space to its parent's.
    public Matrix4x4 LocalMatrix
    {
        get
        {
            var own = Matrix4x4.CreateFromQuaternion(turn);
            own.M11 *= scale.X; own.M12 *= scale.X; own.M13 *= scale.X;
            own.M21 *= scale.Y; own.M22 *= scale.Y; own.M23 *= scale.Y;
            own.M31 *= scale.Z; own.M32 *= scale.Z; own.M33 *= scale.Z;
            own.Translation = place;
            return own;
        }
    }

    public Matrix4x4 InverseMatrix => Matrix4x4.Invert(Matrix, out var inverse) ? inverse : default;

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 PointToWorld(Vector3 point) => Vector3.Transform(point, Matrix);
    public Vector3 PointToLocal(Vector3 point) => Vector3.Transform(point, InverseMatrix);

    /// Turns and mirrors a direction, but keeps its length.
    public Vector3 DirectionToWorld(Vector3 direction) { RecomputeIfStale(); return Vector3.Transform(direction * worldSigns, worldTurn); }
    public Vector3 DirectionToLocal(Vector3 direction) { RecomputeIfStale(); return Vector3.Transform(direction, Quaternion.Conjugate(worldTurn)) * worldSigns; }

    /// Turns, mirrors and scales a vector, but doesn't move it.
    public Vector3 VectorToWorld(Vector3 vector) => Vector3.TransformNormal(vector, Matrix);
    public Vector3 VectorToLocal(Vector3 vector) => Vector3.TransformNormal(vector, InverseMatrix);

    public void SetLocal(Vector3 position, Quaternion rotation, Vector3 scale) => Write(position, rotation, scale);

    public void SetWorld(Vector3 position, Quaternion rotation) =>
        Write(parent == null ? position : parent.PointToLocal(position), RotationToLocal(rotation), scale);

    public void Rotate(float degrees) => LocalRotation = turn * Angles.PlaneRotation(degrees);

    Quaternion RotationToLocal(Quaternion rotation) =>
        parent == null ? rotation : Mirror(Quaternion.Conjugate(parent.Rotation) * rotation, parent.worldSigns);

    void Write(Vector3 newPlace, Quaternion newTurn, Vector3 newScale)
    {
        var parts = TransformChange.None;
        if (newPlace.X != place.X || newPlace.Y != place.Y) parts |= TransformChange.Plane;
        if (newPlace.Z != place.Z) parts |= TransformChange.Depth;
        if (newTurn != turn) parts |= TransformChange.Turn;
        if (newScale != scale) parts |= TransformChange.Scale;
        if (parts == TransformChange.None) return;
        (place, turn, scale) = (newPlace, newTurn, newScale);
        NotifyChange(this, parts);
    }

    void RecomputeIfStale()
    {
        if (isStale) Recompute();
    }

    void Recompute()
    {
        var signs = new Vector3(scale.X < 0 ? -1 : 1, scale.Y < 0 ? -1 : 1, scale.Z < 0 ? -1 : 1);
        var own = LocalMatrix;
        if (parent == null)
        {
            (matrix, worldTurn, worldSigns) = (own, turn, signs);
        }
        else
        {
            parent.RecomputeIfStale();
            matrix = own * parent.matrix;
            worldTurn = parent.worldTurn * Mirror(turn, parent.worldSigns);
            worldSigns = signs * parent.worldSigns;
        }
        isStale = false;
        Version++;
    }

    // The rotation as seen through a mirrored parent: a mirror reverses the way things spin.
    static Quaternion Mirror(Quaternion q, Vector3 signs) =>
        new(q.X * signs.Y * signs.Z, q.Y * signs.X * signs.Z, q.Z * signs.X * signs.Y, q.W);
}
