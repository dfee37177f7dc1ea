namespace Engine.Scenes;

internal enum LifeStage { New, Created, Enabled, Disabled }
