namespace Game.Infrastructure;

/// <summary>The feasts of the year.</summary>
public enum Event { None = 0, Easter = 1, Summer = 2, Halloween = 3, WinterHolidays = 4 }
