// The lists of what the circle at the character's feet touches.
public partial class GroundCheck
{
    readonly Stack<ColliderInfo> spareInfos = new();

    public List<ColliderInfo> GetAllColliders() => collList;
    public ColliderInfo GetColAt(int index) => index >= 0 && index < collList.Count ? collList[index] : null;

    public ColliderInfo GetCol(Collider col) => IndexOf(collList, col) is >= 0 and var index ? collList[index] : null;

    /// Returns the nearest ground. With `onlyOneWay`, only grounds with an effector count.
    public ColliderInfo GetBestCol(bool onlyOneWay)
    {
        ColliderInfo best = null;
        foreach (var ground in collList)
            if ((!onlyOneWay || ground.effector != null) && (best is null || ground.distanceToController < best.distanceToController)) best = ground;
        return best;
    }

    /// Whether this collider is a ground, even if it is excluded for now.
    public bool ContainsCollider(Collider col) => IndexOf(collList, col) >= 0 || excludeList.ContainsCustom(col);
    public bool ContainsColliderInfo(ColliderInfo info) => collList.Contains(info) || excludeList.ContainsCustom(info.col);

    public bool ContainsTransform(Transform transform)
    {
        foreach (var ground in collList)
            if (ground.col != null && ground.col.Transform == transform) return true;
        return false;
    }

    static int IndexOf(List<ColliderInfo> list, Collider col)
    {
        for (int i = 0; i < list.Count; i++)
            if (ReferenceEquals(list[i].col, col)) return i;
        return -1;
    }

    /// Takes over the grounds of another form of the character: as they are if forced, otherwise after checking each of them.
    public void AddGrounds(GroundCheck from, bool force)
    {
        if (from == null) return;
        foreach (var ground in from.collList)
        {
            if (ContainsCollider(ground.col)) continue;
            if (force) collList.Add(Copy(ground));
            else AddColliderToList(ground.col);
        }
        if (force) PutNearestFirst();
        SendIsGrounded();
    }

    /// Forgets all grounds without telling the controller. Colliders that may still become grounds stay in `colliderToCheck`.
    public void Clear()
    {
        foreach (var ground in collList) Recycle(ground);
        collList.Clear();
        lastHitCollider = null;
    }

    /// Turns all grounds back into candidates, which must pass the checks again.
    public void SafeClear()
    {
        while (collList.Count > 0) MoveToCandidates(collList[0]);
        SendIsGrounded();
        lastHitCollider = null;
    }

    void MoveToCandidates(ColliderInfo ground)
    {
        AddColliderToCheck(ground.col);
        RemoveCollider(ground);
    }

    public void AddColliderToCheck(Collider col)
    {
        if (IndexOf(colliderToCheck, col) >= 0) return;
        var info = NewInfo();
        info.col = col;
        colliderToCheck.Add(info);
    }

    public void RemoveCollider(ColliderInfo info)
    {
        excludeList.Remove(info.col);
        if (!collList.Remove(info)) return;
        Recycle(info);
        if (collList.Count == 0) return;        // the last ground's details are still needed in the air
        PutNearestFirst();
        UpdateNearestGround();
    }

    // The nearest ground decides how steps sound, and whether the character slides.
    void UpdateNearestGround()
    {
        UpdateFXInfo();
        UpdateSlipperyInfo();
        isOnOneWay = IsOneWay(collList[0].effector);
    }

    public void RemoveColliderToCheck(Collider col)
    {
        if (IndexOf(colliderToCheck, col) is >= 0 and var index) ForgetCandidate(index);
    }

    void ForgetCandidate(int index)
    {
        Recycle(colliderToCheck[index]);
        colliderToCheck.RemoveAt(index);
    }

    public void RemoveColliderFromAllLists(Collider col)
    {
        RemoveColliderToCheck(col);
        excludeList.Remove(col);
        if (GetCol(col) is { } ground) RemoveCollider(ground);
    }

    /// Puts the nearest ground first, in exchange for the one that was there.
    void PutNearestFirst()
    {
        int nearest = 0;
        for (int i = 1; i < collList.Count; i++)
            if (collList[i].distanceToController < collList[nearest].distanceToController) nearest = i;
        if (nearest == 0) return;
        collList.ExchangeToValuesList(0, nearest);
        UpdateNearestGround();
    }

    void AddToCollideThisFrameIfNeeded(Collider col)
    {
        if (GetCol(col) is { } ground) ground.lastCollidedTime = ContactLifetime;
    }

    // Records are used again, so that running over many grounds makes no garbage.
    ColliderInfo NewInfo() => spareInfos.Count > 0 ? spareInfos.Pop() : new();

    void Recycle(ColliderInfo info)
    {
        info.Reset();
        spareInfos.Push(info);
    }

    ColliderInfo Copy(ColliderInfo from)
    {
        var copy = NewInfo();
        copy.CopyFrom(from);
        return copy;
    }
}
