namespace Game.Reception.Customization;

/// <summary>The categories by which the player finds a thing whose look can be chosen.</summary>
public enum ItemCategory { None = 0, Wall = 1, Floor = 2, Chair = 3, Other = 4, Table = 5, Shelf = 6, Carpet = 7, Light = 8 }
