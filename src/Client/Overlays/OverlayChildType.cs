namespace Client.Overlays;

/// <summary>The layers of the icons over the map.</summary>
public enum OverlayChildType { Interactable, NonInteractable, Text, TextTop, InteractableTop, InteractableTop2, Particles }
