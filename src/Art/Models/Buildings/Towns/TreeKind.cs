/*
 * Chooses the tree that TownGreen.TreeOf plants; a value without an arm there becomes leafy.
 */
namespace Art.Models.Buildings.Towns;

public enum TreeKind { Leafy, Fir, Palm }
