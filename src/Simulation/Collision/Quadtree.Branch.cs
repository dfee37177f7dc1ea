/*
 * Stores items by layer in a square cell that cuts itself into four when a layer's list is full.
 * InsertItem passes an item down to the one child that it touches and keeps it here when it
 * touches several, so searches look through a cell's own lists as well as its children. Searches
 * enter only children whose box the probe touches. RemoveItem finds its way by the item's
 * collider, so it must run before the item moves or changes shape.
 */
namespace Simulation.Collision;

public sealed partial class Quadtree<T>
{
    /// <summary>One square cell. Once it is cut, it keeps only what lies on the lines between its children.</summary>
    public sealed class Branch
    {
        /// <summary>
        /// Shared by the cells as the answer for a layer without a list, so callers of GetLeaves
        /// may only read what they get.
        /// </summary>
        private static readonly List<T> None = [];

        private readonly Dictionary<int, List<T>> _leaves = [];

        public Branch(Vector2 position, float size, int depth, int maxDepth, int maxItems, float height)
        {
            (Position, Size, Depth, MaxDepth, MaxItems, Height) = (position, size, depth, maxDepth, maxItems, height);
            // A cell of size 100 at (200, 300) gets its centre at (250, 0, 350) and reaches 50
            // each way along x and z.
            AABB = new() { Position = new(position.X + size / 2, 0, position.Y + size / 2), HalfSize = new(size / 2, height, size / 2) };
        }

        /// <summary>The corner with the lowest x and z.</summary>
        public Vector2 Position { get; }

        public float Size { get; }
        public int Depth { get; }
        public int MaxDepth { get; }
        public int MaxItems { get; }

        /// <summary>Half of it, up and down from the ground.</summary>
        public float Height { get; }

        public Box AABB { get; }

        /// <summary>Four, or none yet.</summary>
        public Branch[] Branches { get; private set; } = [];

        /// <summary>The bits of the layers that were ever filed here or below.</summary>
        public int LeafLayers { get; private set; }

        public List<T> GetLeaves(int layer) => _leaves.GetValueOrDefault(layer) ?? None;

        public bool InsertItem(T item, int layer)
        {
            if (!_leaves.TryGetValue(layer, out var leaves)) _leaves[layer] = leaves = new(MaxItems);
            // Runs before the item is added: with MaxItems 4, the fifth item of a layer makes the
            // cut. At MaxDepth there is no cut, and the list grows past MaxItems.
            if (Branches.Length == 0 && leaves.Count >= MaxItems && Depth < MaxDepth) CreateBranches(layer);

            if (Branches.Length > 0)
            {
                var child = FindChild(item, out var isBetween);
                // Touching no child means that the item lies outside this cell. This is noticed
                // only once the cell is cut; before that, items are added without a look at their
                // place.
                if (child is null && !isBetween)
                {
                    Logger.LogError("Did not insert leaf to the tree!", item);
                    return false;
                }
                if (child is not null)
                {
                    if (!child.InsertItem(item, layer)) return false;
                    LeafLayers |= layer;
                    return true;
                }
            }
            leaves.Add(item);
            LeafLayers |= layer;
            return true;
        }

        public void RemoveItem(T item)
        {
            // An item may be filed under several layers, so each list is searched.
            foreach (var leaves in _leaves.Values) leaves.Remove(item);
            foreach (var branch in Branches)
            {
                if (!branch.AABB.CollidesWith(item.Collider)) continue;
                branch.RemoveItem(item);
                return;
            }
        }

        /// <summary>The probe's own item doesn't count.</summary>
        public bool Collides(ICollider probe, List<int> layers, List<T>? ignores)
        {
            // Own items come first, since those on the lines between children are found only here.
            foreach (var layer in layers)
                foreach (var item in GetLeaves(layer))
                    if (item.Collider != probe && ignores?.Contains(item) != true && probe.CollidesWith(item.Collider)) return true;
            foreach (var branch in Branches)
                if (branch.AABB.CollidesWith(probe) && branch.Collides(probe, layers, ignores)) return true;
            return false;
        }

        /// <summary>
        /// Adds to what found already holds. An item filed under several of the wanted layers is
        /// added once for each, and the probe's own item isn't left out, unlike in Collides.
        /// </summary>
        public void GetItems<TT>(ICollider probe, List<int> layers, ICollection<TT> found) where TT : T
        {
            foreach (var layer in layers)
                foreach (var item in GetLeaves(layer))
                    if (item is TT wanted && probe.CollidesWith(item.Collider)) found.Add(wanted);
            // Removal doesn't clear bits in LeafLayers, so this may enter a child in vain but
            // doesn't miss an item.
            foreach (var branch in Branches)
                if (branch.HasAny(layers) && branch.AABB.CollidesWith(probe)) branch.GetItems(probe, layers, found);
        }

        /// <summary>Only the layer that has become too full moves down; the others follow when their time comes.</summary>
        private void CreateBranches(int layer)
        {
            var half = Size / 2;
            Branches = [CreateBranch(0, 0), CreateBranch(half, 0), CreateBranch(0, half), CreateBranch(half, half)];
            // Branches must be set by now, because FindChild goes through it. Only items that a
            // child has accepted leave the list; the others stay here.
            _leaves[layer].RemoveAll(item => FindChild(item, out _)?.InsertItem(item, layer) == true);

            Branch CreateBranch(float x, float z) => new(Position + new Vector2(x, z), half, Depth + 1, MaxDepth, MaxItems, Height);
        }

        /// <summary>The child that holds all of an item; none when it lies in several, or in none.</summary>
        private Branch? FindChild(T item, out bool isBetween)
        {
            Branch? only = null;
            isBetween = false;
            foreach (var branch in Branches)
            {
                // Touching counts, so an item that just reaches a dividing line lies in more than
                // one child. Box answers true for an OBB or a Shape, so these stay in the topmost
                // cell.
                if (!branch.AABB.CollidesWith(item.Collider)) continue;
                if (only is not null)
                {
                    isBetween = true;
                    return null;
                }
                only = branch;
            }
            return only;
        }

        private bool HasAny(List<int> layers)
        {
            foreach (var layer in layers)
                if ((LeafLayers & layer) != 0) return true;
            return false;
        }
    }
}
