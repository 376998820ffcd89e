using System.Runtime.CompilerServices;

namespace Brondelix.Engine;

/// One convex piece of a collider.
internal readonly record struct ColliderPiece(Collider Owner, int Index)
{
    public ref Extent Extent => ref Owner.figure.Extents[Index];
}

/// Finds the collider pieces near a place without checking them all. Every node knows the layers below it,
/// so that a query for some layers skips whole branches.
internal sealed class BoundsTree
{
    struct Node
    {
        public Extent Extent;
        public int Layers, Parent, Left, Right, Height;
        public ColliderPiece Piece;
        public readonly bool IsLeaf => Left < 0;
    }

    const float Margin = 0.4f;        // units that a piece can move before the tree must be updated
    const int StackSize = 128;
    const float InverseOfZero = 1e30f;

    Node[] nodes = new Node[256];
    int root = -1, free = -1, used;

    public int Add(in Extent extent, int layers, ColliderPiece part)
    {
        int leaf = AllocateNode();
        nodes[leaf] = new() { Extent = extent.Grown(Margin), Layers = layers, Left = -1, Right = -1, Piece = part };
        Insert(leaf);
        return leaf;
    }

    public void Remove(int leaf)
    {
        Detach(leaf);
        FreeNode(leaf);
    }

    public void Move(int leaf, in Extent extent)
    {
        if (nodes[leaf].Extent.Contains(extent)) return;
        Detach(leaf);
        nodes[leaf].Extent = extent.Grown(Margin);
        Insert(leaf);
    }

    /// Adds to the list without clearing it first.
    [SkipLocalsInit]
    public void Find(in Extent area, int layers, List<ColliderPiece> into)
    {
        if (root < 0) return;
        Span<int> open = stackalloc int[StackSize];
        int count = 1;
        open[0] = root;
        while (count > 0)
        {
            ref var node = ref nodes[open[--count]];
            if ((node.Layers & layers) == 0 || !node.Extent.Touches(area)) continue;
            if (node.IsLeaf) into.Add(node.Piece);
            else
            {
                open[count++] = node.Left;
                open[count++] = node.Right;
            }
        }
    }

    /// Finds everything that a rectangle touches as it moves from its centre along a direction.
    [SkipLocalsInit]
    public void FindAlong(Vector2 center, Vector2 halfSize, Vector2 direction, float length, int layers, List<ColliderPiece> into)
    {
        if (root < 0) return;
        Span<int> open = stackalloc int[StackSize];
        int count = 1;
        open[0] = root;
        // Works out when the rectangle passes the four sides of each node. It touches the node if it enters on both axes before it leaves on either.
        Vector2 pace = new(direction.X == 0 ? InverseOfZero : 1 / direction.X, direction.Y == 0 ? InverseOfZero : 1 / direction.Y);
        Vector2 before = center + halfSize, behind = center - halfSize;
        while (count > 0)
        {
            ref var node = ref nodes[open[--count]];
            if ((node.Layers & layers) == 0) continue;
            Vector2 a = (node.Extent.Min - before) * pace, b = (node.Extent.Max - behind) * pace;
            Vector2 enter = Vector2.Min(a, b), leave = Vector2.Max(a, b);
            if (Math.Max(Math.Max(enter.X, enter.Y), 0) > Math.Min(Math.Min(leave.X, leave.Y), length)) continue;
            if (node.IsLeaf) into.Add(node.Piece);
            else
            {
                open[count++] = node.Left;
                open[count++] = node.Right;
            }
        }
    }

    int AllocateNode()
    {
        if (free >= 0)
        {
            int index = free;
            free = nodes[index].Parent;
            return index;
        }
        if (used == nodes.Length) Array.Resize(ref nodes, used * 2);
        return used++;
    }

    void FreeNode(int index)
    {
        nodes[index] = new() { Parent = free };
        free = index;
    }

    // Puts the leaf beside the node where this makes the tree's rectangles grow least.
    void Insert(int leaf)
    {
        if (root < 0)
        {
            root = leaf;
            nodes[leaf].Parent = -1;
            return;
        }
        var extent = nodes[leaf].Extent;
        int at = root;
        while (!nodes[at].IsLeaf)
        {
            float girth = nodes[at].Extent.HalfPerimeter, joined = Extent.Join(nodes[at].Extent, extent).HalfPerimeter;
            float stay = 2 * joined, pushDown = 2 * (joined - girth);
            float left = pushDown + CostBelow(nodes[at].Left, extent), right = pushDown + CostBelow(nodes[at].Right, extent);
            if (stay < left && stay < right) break;
            at = left < right ? nodes[at].Left : nodes[at].Right;
        }
        int above = nodes[at].Parent, joint = AllocateNode();
        nodes[joint] = new() { Parent = above, Left = at, Right = leaf };
        nodes[at].Parent = joint;
        nodes[leaf].Parent = joint;
        if (above < 0) root = joint;
        else ReplaceChild(above, at, joint);
        Refresh(joint);
    }

    float CostBelow(int child, in Extent extent)
    {
        float joined = Extent.Join(nodes[child].Extent, extent).HalfPerimeter;
        return nodes[child].IsLeaf ? joined : joined - nodes[child].Extent.HalfPerimeter;
    }

    void ReplaceChild(int parent, int old, int now)
    {
        if (nodes[parent].Left == old) nodes[parent].Left = now;
        else nodes[parent].Right = now;
    }

    void Detach(int leaf)
    {
        if (leaf == root)
        {
            root = -1;
            return;
        }
        int joint = nodes[leaf].Parent, above = nodes[joint].Parent;
        int sibling = nodes[joint].Left == leaf ? nodes[joint].Right : nodes[joint].Left;
        nodes[sibling].Parent = above;
        if (above < 0) root = sibling;
        else
        {
            ReplaceChild(above, joint, sibling);
            Refresh(above);
        }
        FreeNode(joint);
    }

    void Refresh(int at)
    {
        for (; at >= 0; at = nodes[at].Parent)
        {
            at = Balance(at);
            Sum(at);
        }
    }

    void Sum(int at)
    {
        ref Node node = ref nodes[at], left = ref nodes[node.Left], right = ref nodes[node.Right];
        node.Extent = Extent.Join(left.Extent, right.Extent);
        node.Layers = left.Layers | right.Layers;
        node.Height = 1 + Math.Max(left.Height, right.Height);
    }

    // If the branch below one child is more than one level deeper than the branch below the other, the deeper child takes this node's place.
    // It keeps the deeper half of its branch, and passes the other half to this node.
    int Balance(int at)
    {
        int left = nodes[at].Left, right = nodes[at].Right, lean = nodes[right].Height - nodes[left].Height;
        if (lean is >= -1 and <= 1) return at;
        int up = lean > 0 ? right : left, above = nodes[at].Parent;
        int high = nodes[up].Left, low = nodes[up].Right;
        if (nodes[high].Height < nodes[low].Height) (high, low) = (low, high);
        if (above < 0) root = up;
        else ReplaceChild(above, at, up);
        nodes[up].Parent = above;
        nodes[up].Left = at;
        nodes[up].Right = high;
        nodes[at].Parent = up;
        if (up == right) nodes[at].Right = low;
        else nodes[at].Left = low;
        nodes[low].Parent = at;
        Sum(at);
        return up;
    }
}
