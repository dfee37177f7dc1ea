namespace Client.Tutorial.Modules;

/// <summary>The kinds of modules. A kind's name is also that of the info file by which it is looked up.</summary>
public enum TutorialModule { Module1, Module2, BigBoy_OLD_ANDROID, BigBoy, MiniJob, MiniNameCreator, Seaport, Other = 100 }
