/*
 * Describes how loads are stored: a VehicleCargoData for a vehicle type, holding both a classic
 * and a special part, with CargoDataType telling which one counts. The classic part keeps a model
 * and transform for a good, while the special part keeps transforms in the order of the model's
 * children. The lookups on ObjectParams turn these into a CargoDataStruct. The setters here change
 * the records in place.
 */
using Engine.Scenes;

namespace Simulation.Catalog;

public partial class ObjectParams
{
    /// <summary>
    /// Either half may be null, and the default value has both null; check before use.
    /// </summary>
    public readonly record struct CargoDataStruct(SceneObject? Template, CargoDataTransformData? CargoTransform);

    public class ClassicCargoStruct
    {
        public Template? CargoParentObj;
        public List<CargoData> CargoData = [];
    }

    public class SpecialCargoStruct
    {
        /// <summary>Which of the cargo templates groups the goods.</summary>
        public string ActiveTemplate = "";

        /// <summary>Its children are the models of the groups.</summary>
        public Template? CargoBoxParentObj;

        /// <summary>One for each child, in their order.</summary>
        public List<CargoDataTransformData> SpecialCargoTransform = [];
        /// <summary>
        /// Starts empty and is replaced by GetTemplateData, which can leave it null.
        /// </summary>
        public QelDictionary<CargoSpecialData>? SpecialCargoData = new();
    }

    /// <summary>Where a load lies on the vehicle, and how large it is.</summary>
    public class CargoDataTransformData(Vector3 position, Vector3 scale)
    {
        public Vector3 Position = position;
        public Vector3 Scale = scale;

        /// <summary>
        /// No offset and a scale of one, so a load without settings keeps its own size.
        /// </summary>
        public CargoDataTransformData() : this(Vector3.Zero, Vector3.One) { }

        /// <summary>
        /// Changes this object, so all who hold it see the new place; InitCargoTransformData puts a
        /// new object in its stead.
        /// </summary>
        public void SetCargoParentObjData(Vector3 position, Vector3 scale) => (Position, Scale) = (position, scale);
        public void SetPosition(Vector3 position) => Position = position;
        public void SetScale(Vector3 scale) => Scale = scale;
        public Vector3 GetPosition() => Position;
        public Vector3 GetScale() => Scale;
    }

    public class VehicleCargoData
    {
        /// <summary>
        /// The type name that FindCargoData compares with.
        /// </summary>
        public string Vehicle = "";
        public string Variant = "";
        public string CargoCategory = "";
        public CargoDataType CargoDataType;
        public ClassicCargoStruct ClassicCargo = new();
        public SpecialCargoStruct SpecialCargo = new();

        /// <summary>
        /// The ID is the index in the classic list; one out of range throws.
        /// </summary>
        public void SetClassicCargoContainerTransform(Vector3 position, Vector3 scale, int cargoDataID) =>
            ClassicCargo.CargoData[cargoDataID].InitCargoTransformData(position, scale);

        /// <summary>
        /// Each entry gets an object of its own, so one can be moved later without the others. For
        /// special cargo the old list is thrown away and rebuilt from the groups: three groups give
        /// three transforms, and groups that are null give an empty list. The groups must therefore
        /// be loaded first.
        /// </summary>
        public void SetCargoParentObjDataForAll(Vector3 position, Vector3 scale)
        {
            if (CargoDataType == CargoDataType.Cargo)
                foreach (var cargo in ClassicCargo.CargoData) cargo.InitCargoTransformData(position, scale);
            else
                SpecialCargo.SpecialCargoTransform = [.. (SpecialCargo.SpecialCargoData?.Keys ?? []).Select(_ => new CargoDataTransformData(position, scale))];
        }
    }

    public class CargoSpecialData
    {
        /// <summary>
        /// Searched with an exact comparison, so case and blanks matter here, unlike in
        /// CargoData.CargoType.
        /// </summary>
        public List<string> Transportables = [];
    }

    public class CargoData
    {
        /// <summary>
        /// When false, GetClassicCargoData logs it but still returns the load.
        /// </summary>
        public bool IsAssigned;
        public Template? CargoObject;

        /// <summary>The good; blanks and case don't matter.</summary>
        public string CargoType = "";
        public CargoDataTransformData? cargoDataTransformData;

        public void InitCargoTransformData(Vector3 position, Vector3 scale) => cargoDataTransformData = new(position, scale);
    }
}
