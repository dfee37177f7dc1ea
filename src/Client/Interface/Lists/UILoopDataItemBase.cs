/*
 * Gives the list items of all row types one common base that is not generic.
 */
using Engine.Scenes;

namespace Client.Interface.Lists;

public abstract class UILoopDataItemBase : Component;
