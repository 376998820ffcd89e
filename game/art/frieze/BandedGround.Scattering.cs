namespace Tavik.Visual;

// The plants along the band. Their places follow the repeats of its texture, and the same seed always gives the same plants.
public abstract partial class BandedGround
{
    /// Returns the plants for pieces of the outline that face this way, or null to leave them bare.
    protected abstract PopulatedObject[] GrowingOn(eFriezeOrientation side);

    /// Whether the piece that ends at this point stays bare.
    protected virtual bool IsBare(int point) => false;

    /// Colours a plant on the piece that ends at this point.
    protected abstract void Tint(PopulatedObject plant, int point, Dice dice);

    /// Returns the depth at which a plant stands.
    protected virtual float DepthOf(PopulatedObject kind) => kind.position.Z + (kind.position.Z > 0 ? centerPositionFrieze : ProfileAt(kind.position.Y));

    protected float ProfileAt(float across) => (profile is null ? 0 : Math.Clamp(profile.At(across), -1, 1)) * groundSize.Y - offsetFromCenterFrieze;

    /// Adds copies of the templates as children of `root`. Their places are in the ground's own space.
    protected void Scatter(SceneObject root, ContinousFriezeData band, Dice dice, float probabilityMul = 1, float scaleMul = 1)
    {
        for (int k = 2; k < band.pointV2.Count; k++)
        {
            if (!HasRoom(band, k) || GrowingOn(band.pointOrientations[k]) is not { } kinds) continue;
            var piece = new Piece(band, k, Math.Max(3, profileStep));
            foreach (var kind in kinds)
                if (kind != null) Scatter(kind, piece);
        }

        void Scatter(PopulatedObject kind, Piece piece)
        {
            float probability = Math.Clamp(kind.probability * probabilityMul, 0, 1);
            for (int cell = 0; cell < piece.CellCount; cell++)
            {
                if (probability != 1 && probability <= (float)dice.Double()) continue;
                if (!piece.Reaches(cell, kind.position.X)) continue;
                int count = (int)kind.spreadDensity.rangeStart < 2 ? 1 : (int)MathF.Ceiling(RandomIn(kind.spreadDensity, dice));
                for (int i = 0; i < count; i++) AddPlant(kind, piece, cell, root, dice, scaleMul);
            }
        }
    }

    // `k` is the number of a point, but `isBroken` has an entry for each column, and there are more columns than points.
    // So this may read a wrong entry, and some pieces just after a change of texture stay bare.
    bool HasRoom(ContinousFriezeData band, int k) => !band.isBroken[k - 1] && (band.isBroken[k - 2] || !band.isBroken[k + 1] && !IsBare(k));

    static float RandomIn(MinMaxRange range, Dice dice) => range.rangeStart + (range.rangeEnd - range.rangeStart) * (float)dice.Double();

    void AddPlant(PopulatedObject kind, Piece piece, int cell, SceneObject root, Dice dice, float scaleMul)
    {
        float share = piece.ShareAt(cell, kind.position.X);
        var normal = kind.straight ? piece.NormalAt(1) : piece.NormalAt(share);
        float slope = Angles.OfDirection(normal) - 90;
        var at = piece.PlaceAt(share);
        if (!Same(kind.spreadBox, Vector3.Zero)) at -= RandomSpread(piece.IsWall ? new(kind.spreadBox.Y, kind.spreadBox.X) : kind.spreadBox.Flat(), dice).Rotate(slope);
        at += normal * piece.WidthAt(share) * kind.position.Y;

        float own = piece.IsMirrored ? -kind.localAngleZ : kind.localAngleZ;
        float angle = piece.UprightAngle + Angles.ShortestTurn(piece.UprightAngle, slope) * kind.blendFriezeOrientation + own;
        if (kind.angleRandomizer != 0) angle += kind.angleRandomizer * (2 * (float)dice.Double() - 1);

        var plant = Copy(kind, root.Transform);
        plant.Transform.SetLocal(at.WithZ(DepthOf(kind)), Angles.PlaneRotation(angle), ScaleOf(kind, piece.IsMirrored, scaleMul, dice));
        plant.Object.Layer = root.Layer;
        Tint(plant, piece.End, dice);
        TavikGameObject.Destroy(plant);
    }

    // A third random number is rolled, but not used: without it, the same seed would give other plants.
    static Vector2 RandomSpread(Vector2 box, Dice dice)
    {
        var spread = new Vector2((float)dice.Double() - 0.5f, (float)dice.Double() - 0.5f) * 2 * box;
        dice.Double();
        return spread;
    }

    static Vector3 ScaleOf(PopulatedObject kind, bool isMirrored, float scaleMul, Dice dice)
    {
        float size = RandomIn(kind.scaleRandomizer, dice);
        if (kind.randomFlipX) isMirrored = dice.Double() > 0.5;
        var scale = kind.scale * scaleMul * (kind.scaleRandomizer.rangeEnd != 0 ? size : 1);
        return isMirrored ? scale with { X = -scale.X } : scale;
    }

    // The piece of the outline that ends at the point `end`, with all repeats of the texture that it touches.
    readonly struct Piece(ContinousFriezeData band, int end, int rows)
    {
        readonly float from = band.pointDistances[end - 1], to = band.pointDistances[end];

        public int End => end;
        public int CellCount => (int)(MathF.Ceiling(to) - MathF.Floor(from));

        eFriezeOrientation Side => band.pointOrientations[end];
        public bool IsMirrored => Side == eFriezeOrientation.verticalLeft;
        public bool IsWall => Side is eFriezeOrientation.verticalLeft or eFriezeOrientation.verticalRight;

        /// The angle of a plant that doesn't follow the slope.
        public float UprightAngle => Side switch
        {
            eFriezeOrientation.verticalLeft => 90,
            eFriezeOrientation.verticalRight => -90,
            eFriezeOrientation.roof => -180,
            _ => 0,
        };

        float StartInCell => from - MathF.Floor(from);
        float EndInCell => to - MathF.Ceiling(to) + 1; // where in the texture's last repeat the piece ends: 0 is the repeat's beginning, 1 its end

        public bool Reaches(int cell, float place) => place > (cell == 0 ? StartInCell : 0) && place < (cell == CellCount - 1 ? EndInCell : 1);

        public float ShareAt(int cell, float place) => (place - StartInCell + cell) / (to - from);

        public Vector2 PlaceAt(float share) => band.pointV2[end - 1] + (band.pointV2[end] - band.pointV2[end - 1]) * share;
        public Vector2 NormalAt(float share) => Blend(band.angleNormals[end - 1], band.angleNormals[end], share);

        /// Returns the width of the whole band, not of a single row.
        public float WidthAt(float share) => Blend(band.sizeAdjustements[end - 1], band.sizeAdjustements[end], share) * rows;
    }
}
