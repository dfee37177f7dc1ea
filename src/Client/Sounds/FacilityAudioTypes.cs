/*
 * Kinds of facility sounds; each name but None also ends an address, so renaming one changes what
 * is loaded.
 */
namespace Client.Sounds;

public enum FacilityAudioTypes { None, FactoryLoop, BakeryLoop, MineLoop, LumberMillLoop, FarmLoop, ConstructionSite, FarmMilk, Fishery, LoggingCamp, OilWell, ChickenFarm }
