/*
 * Names the roof forms that Site.Hall and Seaport pass to Halls.Make.
 */
namespace Art.Models.Buildings;

public enum Roof { Flat, Gable, Barn, Vault, Shed, Saw, Hip }
