@echo off
setlocal
rem Builds what changed and starts the game.
cd /d "%~dp0"
dotnet build content --nologo -v q -c Release || exit /b 1
dotnet build desktop --nologo -v q -c Release || exit /b 1
set "scene=" & set "content="
if "%~1"=="--scene" set "scene=--scene %2 --into build\scenes\%2" & set "content=--content build\scenes\%2"
build\bin\content\release\content.exe %scene% || exit /b 1
build\bin\desktop\release\brondelix.exe %content% %*
