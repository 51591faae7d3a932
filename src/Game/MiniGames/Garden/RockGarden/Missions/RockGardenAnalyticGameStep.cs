/*
 * Lists the garden steps that missions report to analytics once achieved.
 */
namespace Game.MiniGames.Garden.RockGarden.Missions;

public enum RockGardenAnalyticGameStep { SelectSandColor, SmoothSand, SelectSandPattern, DrawSandPattern, GardenCustomization }
