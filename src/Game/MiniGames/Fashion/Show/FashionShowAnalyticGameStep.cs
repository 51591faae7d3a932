/*
 * Numbers three steps of the show, from 0 to 2.
 */
namespace Game.MiniGames.Fashion.Show;

enum FashionShowAnalyticGameStep { ChangePlayer = 0, PlayerPerformanceComplete = 1, EnemyPerformanceComplete = 2 }
