namespace Art.Models;

public enum Hat { None, Cap, Helmet, Straw, Headset }
