/*
 * Models the screens and their keys as a tree whose IDs say where a key sits. CreateForGame builds
 * each screen with its keys from the table, and AddRootElement then rewrites the IDs of what lies
 * below the screen. GetElements flattens the tree again, a screen before its keys. Name stays bare
 * for display.
 */
namespace Client.Tutorial.Authoring;

// The keys of screens, as a tree.
public partial class Entity
{
    public sealed class UIElement() : Child, IParentEntity
    {
        public string Name = "";
        public List<UIElement> Children = [];

        public UIElement(string name) : this() => ID = Name = name;

        /// <summary>Depth first.</summary>
        public static List<UIElement> GetElements(UIElement element, bool addSelf)
        {
            // Further down addSelf is always true, so false leaves out only the element asked
            // about.
            var below = element.Children.SelectMany(child => GetElements(child, addSelf: true));
            return [.. addSelf ? below.Prepend(element) : below];
        }

        public void AddElement(UIElement element) => Children.Add(element);
        public override string ToString() => Name;
    }

    public sealed class UIRoot() : Entity
    {
        private static readonly (string Screen, string[] Keys)[] OfTheGame =
        [
            ("UISeaport", ["Shipyard", "TDAccept", "SeaportExit"]),
            ("ShipSelector", ["ShipAdd", "ShipBuy", "ShipExit"]),
            ("VehicleSelector", ["Add", "Buy", "Exit"]),
            ("RoadBoosterSelector", ["AllBooster", "AllBooster_0"]),
            ("VehicleContext", ["Parking"]),
            ("GoalsContracts", ["GoalsContractsExit"]),
        ];

        public List<UIElement> Elements = [];

        public static UIRoot CreateForGame()
        {
            var root = new UIRoot { ID = "UIManager" };
            // The keys must be in Children before AddRootElement runs, as one added later keeps
            // its bare ID and an empty ParentID.
            foreach (var (screen, keys) in OfTheGame) root.AddRootElement(new(screen) { Children = [.. keys.Select(key => new UIElement(key))] });
            return root;
        }

        /// <summary>The IDs of all below it come to say where they belong.</summary>
        public void AddRootElement(UIElement element)
        {
            Elements.Add(element);
            foreach (var child in element.Children)
            {
                // Goes before the deeper ones, because they take over the child's finished ID.
                Adopt(child, element);
                foreach (var deeper in UIElement.GetElements(child, addSelf: false)) Adopt(deeper, child);
            }

            // The key "Exit" of "VehicleSelector" becomes "Exit_VehicleSelector" with the parent
            // "VehicleSelector". The ID grows at each call, so an element must be added only once.
            static void Adopt(UIElement child, UIElement parent) => (child.ParentID, child.ID) = (parent.ID, $"{child.ID}_{parent.ID}");
        }

        public List<UIElement> GetElements() => [.. Elements.SelectMany(element => UIElement.GetElements(element, addSelf: true))];
        public override string ToString() => "Root";
    }
}
