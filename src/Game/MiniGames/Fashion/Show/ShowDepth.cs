/*
 * Orders the sprites from back to front, with gaps that leave room for offsets such as Cloud + 1.
 */
namespace Game.MiniGames.Fashion.Show;

/// <summary>The sorting orders of the show.</summary>
static class ShowDepth
{
    public const int Sky = -100, City = -90, Floor = -70, Arch = -60, CrowdBehind = -50, Beams = -30, Truss = -20, Board = -10;
    public const int Chair = 0, Step = 0, Doll = 10, Grade = 15, Desk = 20, Sign = 30, CrowdBefore = 60, Cloud = 80;
}
