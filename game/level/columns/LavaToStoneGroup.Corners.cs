/*
 * Keeps the corners in step with the blocks that can carry them. `UpdateCornerTriggerPosition`
 * compares neighbouring blocks, and `SetCornerTrigger` then adds or removes a pooled corner at the
 * boundary between them. An upright or hanging column uses `cornerTriggers`, a sideways one the
 * left and right arrays. `MakeCornerSlots` must run first, since it sizes the three arrays; slot
 * `blockID - 1` belongs to corner `blockID`. A filled slot is left alone, so repeated updates add
 * no duplicates.
 */
using static LavaToStoneGroup.eOrientation;

// Corners where heroes can catch the edge of the stone. Corner number 1 lies on top of the first block, counted from the foot.
public partial class LavaToStoneGroup
{
    [NotStored] public SceneObject[] cornerTriggers = [], cornerTriggersLeft = [], cornerTriggersRight = [];

    public float rootRotationZ { get; private set; }

    int cornerTriggerLengh;
    Vector3 offsetCornerForHorizontal;

    void MakeCornerSlots()
    {
        cornerTriggerLengh = lavaToStoneItems.Length;
        (cornerTriggers, cornerTriggersLeft, cornerTriggersRight) = (new SceneObject[cornerTriggerLengh], new SceneObject[cornerTriggerLengh], new SceneObject[cornerTriggerLengh]);
        FindUpperSide();
    }

    /// Sets the orientation according to the column's rotation.
    public void UpdateOrientation()
    {
        // The double remainder brings negative angles into the range from 0 to 360: -90 becomes
        // 270, which gives `Right`.
        rootRotationZ = (Transform.Angle % 360 + 360) % 360;
        orientation = rootRotationZ switch
        {
            < 45 or > 315 => Up,
            > 225 and < 315 => Right,
            > 45 and < 135 => Left,
            _ => Down,
        };
        // The offset depends on both angle and orientation: at 90 (`Left`) and at 270 (`Right`) it
        // comes out as 5 units straight up.
        FindUpperSide();
    }

    // Finds the side of the column on which heroes stand, as an offset from the column's axis.
    void FindUpperSide() => offsetCornerForHorizontal = new Vector2(0, orientation == Left ? -blockSize / 2 : blockSize / 2).Rotate(Transform.Angle + 90).WithZ(0);

    public void UpdateCornerTriggerPosition()
    {
        for (int i = 0; i < cornerTriggerLengh; i++)
        {
            bool isLast = i == cornerTriggerLengh - 1, carries = lavaToStoneItems[i].isSupportingCornerTrigger;
            // Example with 4 blocks, counted from 0, of which only 1 and 2 carry corners: the run
            // begins at corner 1 and ends at corner 3. The last block can't begin a run, so for
            // `Down` the `blockID` stays below the number of blocks, and `AddCornerTrigger` can
            // read the block after the boundary.
            bool goesOn = !isLast && lavaToStoneItems[i + 1].isSupportingCornerTrigger;
            bool ends = carries && !goesOn, begins = !carries && goesOn;
            switch (orientation)
            {
                case Up: SetCornerTrigger(ends, i + 1); break;
                case Down: SetCornerTrigger(begins, i + 1); break;
                default:
                    SetCornerTrigger(orientation == Left ? ends : begins, i + 1, Left);
                    SetCornerTrigger(orientation == Left ? begins : ends, i + 1, Right);
                    break;
            }
        }
    }

    void SetCornerTrigger(bool isNeeded, int blockID)
    {
        if (isNeeded) AddCornerTrigger(blockID);
        else RemoveCornerTrigger(blockID);
    }

    void SetCornerTrigger(bool isNeeded, int blockID, eOrientation side)
    {
        if (isNeeded) AddCornerTrigger(blockID, side);
        else RemoveCornerTrigger(blockID, side);
    }

    /// <summary>
    /// With 4 blocks and no rotation, corner 1 lies 10 units below the middle of `columnGroup`, and
    /// corner 4 lies 20 units above it.
    /// </summary>
    Vector3 BoundaryAt(int blockID) => columnGroup.Position + new Vector2(0, blockID * blockSize - columnSizeY / 2).Rotate(Transform.Angle).WithZ(0);

    public void AddCornerTrigger(int blockID)
    {
        if (IsSideways || cornerTriggers[blockID - 1] != null) return;
        lavaToStoneItems[orientation == Up ? blockID - 1 : blockID].Tag = SceneObject.Untagged;       // heroes can stand on it now
        var settings = FriezeSettingGet.FriezeSettingParam;
        bool isLevel = noCornerTrigger && animationTimeWhenExitMove > 0.8f && blockID == cornerTriggerLengh;
        // The block's tag has already changed by now, so heroes can stand on a bridge although its
        // level end gets no corner.
        if (isLevel && isBridge) return;
        var corner = PlaceCorner(isLevel ? settings.cliffTriggeBlockrOnlyPrefab : settings.cornerTriggerBlockPrefab, BoundaryAt(blockID), Transform.Rotation);
        // A hanging column is itself turned by about 180 degrees, so another half turn sets the
        // corner upright.
        if (corner != null && orientation == Down) corner.Transform.LocalAngle += 180;
        cornerTriggers[blockID - 1] = corner;
    }

    public void AddCornerTrigger(int blockID, eOrientation side)
    {
        if (SlotsOf(side) is not { } slots || slots[blockID - 1] != null) return;
        // The offset already points to the upper side in the world, so the corner itself stays
        // unrotated.
        var corner = PlaceCorner(FriezeSettingGet.FriezeSettingParam.cornerCliffTriggerPrefab, BoundaryAt(blockID) + offsetCornerForHorizontal, Quaternion.Identity);
        slots[blockID - 1] = corner;
        if (corner == null) return;
        int facing = side == Right ? -1 : 1;
        corner.Transform.LocalScale = new(facing, 1, 1);
        if (corner.GetBelow<CornerTrigger>(true).Is(out var edge)) edge.directionSign = facing;        // the corner comes from a pool and may have faced the other way before
    }

    SceneObject PlaceCorner(SceneObject template, Vector3 place, Quaternion rotation)
    {
        var corner = PrefabPool.Instantiate(template, place, rotation);
        if (corner != null) corner.Transform.SetParent(columnGroup);
        return corner;
    }

    SceneObject[] SlotsOf(eOrientation side) => side switch
    {
        Left => cornerTriggersLeft,
        Right => cornerTriggersRight,
        _ => null,
    };

    public void RemoveCornerTrigger(int blockID) => CleanUpCornerId(cornerTriggers, blockID - 1);

    public void RemoveCornerTrigger(int blockID, eOrientation side)
    {
        if (SlotsOf(side) is { } slots) CleanUpCornerId(slots, blockID - 1);
    }

    public void RemoveAllCornerTriggers()
    {
        for (int i = 0; i < cornerTriggerLengh; i++)
        {
            CleanUpCornerId(cornerTriggers, i);
            CleanUpCornerId(cornerTriggersLeft, i);
            CleanUpCornerId(cornerTriggersRight, i);
        }
    }

    public void CleanUpCornerId(SceneObject[] array, int i)
    {
        if (array[i] == null) return;
        array[i].Transform.SetParent(null);
        PrefabPool.Release(array[i]);
        // An empty slot lets `AddCornerTrigger` fill it again, and keeps the same corner from
        // being released twice.
        array[i] = null;
    }
}
