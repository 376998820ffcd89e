// The lists of what the circle touches.
public partial class GroundCheck
{
    readonly Stack<ColliderInfo> spare = new();

    public List<ColliderInfo> GetAllColliders() => collList;
    public ColliderInfo GetColAt(int index) => index >= 0 && index < collList.Count ? collList[index] : null;

    public ColliderInfo GetCol(Collider col) => Find(collList, col) is >= 0 and var index ? collList[index] : null;

    /// The nearest ground, of all or of those with an effector.
    public ColliderInfo GetBestCol(bool onlyOneWay)
    {
        ColliderInfo best = null;
        foreach (var ground in collList)
            if ((!onlyOneWay || ground.effector != null) && (best is null || ground.distanceToController < best.distanceToController)) best = ground;
        return best;
    }

    /// Shut out counts too.
    public bool ContainsCollider(Collider col) => Find(collList, col) >= 0 || excludeList.ContainsCustom(col);
    public bool ContainsColliderInfo(ColliderInfo info) => collList.Contains(info) || excludeList.ContainsCustom(info.col);

    public bool ContainsTransform(Transform transform)
    {
        foreach (var ground in collList)
            if (ground.col != null && ground.col.Transform == transform) return true;
        return false;
    }

    static int Find(List<ColliderInfo> list, Collider col)
    {
        for (int i = 0; i < list.Count; i++)
            if (ReferenceEquals(list[i].col, col)) return i;
        return -1;
    }

    /// Takes over what another form of the character stood on: as it was felt there, or after a look of its own.
    public void AddGrounds(GroundCheck from, bool force)
    {
        if (from == null) return;
        foreach (var ground in from.collList)
        {
            if (ContainsCollider(ground.col)) continue;
            if (force) collList.Add(Copy(ground));
            else AddColliderToList(ground.col);
        }
        if (force) Sort();
        SendIsGrounded();
    }

    /// Says nothing to the controller; candidates stay.
    public void Clear()
    {
        foreach (var ground in collList) GiveBack(ground);
        collList.Clear();
        lastHitCollider = null;
    }

    /// Every ground has to prove itself anew.
    public void SafeClear()
    {
        while (collList.Count > 0) Demote(collList[0]);
        SendIsGrounded();
        lastHitCollider = null;
    }

    void Demote(ColliderInfo ground)
    {
        AddColliderToCheck(ground.col);
        RemoveCollider(ground);
    }

    public void AddColliderToCheck(Collider col)
    {
        if (Find(colliderToCheck, col) >= 0) return;
        var info = NewInfo();
        info.col = col;
        colliderToCheck.Add(info);
    }

    public void RemoveCollider(ColliderInfo info)
    {
        excludeList.Remove(info.col);
        if (!collList.Remove(info)) return;
        GiveBack(info);
        if (collList.Count == 0) return;        // what it last stood on is still asked for in the air
        Sort();
        KnowFirst();
    }

    // Steps sound and slide as on the nearest ground.
    void KnowFirst()
    {
        UpdateFXInfo();
        UpdateSlipperyInfo();
        isOnOneWay = IsOneWay(collList[0].effector);
    }

    public void RemoveColliderToCheck(Collider col)
    {
        if (Find(colliderToCheck, col) is >= 0 and var index) ForgetCandidate(index);
    }

    void ForgetCandidate(int index)
    {
        GiveBack(colliderToCheck[index]);
        colliderToCheck.RemoveAt(index);
    }

    public void RemoveColliderFromAllLists(Collider col)
    {
        RemoveColliderToCheck(col);
        excludeList.Remove(col);
        if (GetCol(col) is { } ground) RemoveCollider(ground);
    }

    /// The nearest changes places with the first.
    void Sort()
    {
        int nearest = 0;
        for (int i = 1; i < collList.Count; i++)
            if (collList[i].distanceToController < collList[nearest].distanceToController) nearest = i;
        if (nearest == 0) return;
        collList.ExchangeToValuesList(0, nearest);
        KnowFirst();
    }

    void AddToCollideThisFrameIfNeeded(Collider col)
    {
        if (GetCol(col) is { } ground) ground.lastCollidedTime = ContactLife;
    }

    // Records are used again, so that running over many grounds makes no garbage.
    ColliderInfo NewInfo() => spare.Count > 0 ? spare.Pop() : new();

    void GiveBack(ColliderInfo info)
    {
        info.Reset();
        spare.Push(info);
    }

    ColliderInfo Copy(ColliderInfo from)
    {
        var copy = NewInfo();
        copy.Take(from);
        return copy;
    }
}
