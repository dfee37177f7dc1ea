using Client.Tutorial.Modules;

namespace Client.Tutorial;

/// <summary>Where a speaker stands, and how far the words reach.</summary>
public readonly record struct DialogParam(bool IsRight = false, Dialog.DialogWidth Width = Dialog.DialogWidth.Long);
